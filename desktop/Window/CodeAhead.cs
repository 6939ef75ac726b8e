using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using Lanterns.Logic;

namespace Lanterns.Desktop;

/// <summary>
/// Compiles the code of all screens beside the game. Otherwise this happens when a screen first opens, and takes too long
/// for one frame.
/// </summary>
internal static class CodeAhead
{
    private const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>With everything that a figure can have, as what reads it is also only compiled when it first runs.</summary>
    private const string Figure =
        """{"parts":[{"pictures":[{"x":1}]}],"clips":[{"moods":[0],"front":[0],"tracks":[[[0]]],"triggers":[{}]}]}""";

    public static void Start() => new Thread(Compile) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();

    private static void Compile()
    {
        FigureSheet.Read(Encoding.UTF8.GetBytes(Figure));
        Assembly[] game = [typeof(App.UIFadeInOut).Assembly, typeof(Platform.Game).Assembly, typeof(KZ_GlobalData).Assembly];
        foreach (MethodBase method in game.SelectMany(static part => part.GetTypes())
            .Where(static type => !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate)))
            .SelectMany(static type => type.GetMembers(Own).OfType<MethodBase>()))
        {
            if (!method.IsAbstract && !method.ContainsGenericParameters)
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
        }
    }
}

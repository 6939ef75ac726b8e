namespace Lanterns.App;

/// <content>Operations for tools that move figures without a script.</content>
public sealed partial class JX_DramaClass
{
    public void SetNpcPosNScale(int index, Vector3 pos, float scale, bool loop)
    {
        figures[index].Offset(pos);
        figures[index].Scale(scale);
        figures[index].Repeats = loop;
    }

    public void SetAni(int index, string aniName)
    {
        figures[index].Animate(aniName);
        figures[index].Act();
    }

    /// <param name="vector">from, to, and the speed in ways a second</param>
    public void PlayMoveToX(int index, Vector3 vector) => figures[index].MoveX(vector);

    /// <inheritdoc cref="PlayMoveToX" />
    public void PlayMoveToY(int index, Vector3 vector) => figures[index].MoveY(vector);

    /// <inheritdoc cref="PlayMoveToX" />
    public void PlayScaleTo(int index, Vector3 vector) => figures[index].ScaleTo(vector);

    /// <summary>Plays the first script, as a quick test.</summary>
    public IEnumerator DebugStartDrama()
    {
        yield return 1f;
        JX_DramaLoaderClass loader = Node.GetOrAdd<JX_DramaLoaderClass>();
        loader.LoadDrama(1);
        while (!loader.Loaded)
        {
            yield return null;
        }
        KZ_Log.Log($"#table {Sections.Count}");
        ShowDrama(Callback);
    }
}

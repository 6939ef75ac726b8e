using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>A component that reads what stands inside its own element.</summary>
public interface ILayoutContent
{
    /// <exception cref="FormatException">It makes no sense; the message says why.</exception>
    void Read(XElement content);
}

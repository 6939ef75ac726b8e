using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>A component that reads the elements inside its own one.</summary>
public interface ILayoutContent
{
    /// <exception cref="FormatException">Something in it is wrong; the message says what.</exception>
    void Read(XElement content);
}

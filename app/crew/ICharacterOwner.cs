namespace Lanterns.App;

/// <summary>A screen that handles taps on its characters' cells: see <see cref="KZ_CharacterBoxButtonClass"/>.</summary>
public interface ICharacterOwner
{
    void Selected(KZ_CharacterBoxButtonClass cell);
}

namespace Lanterns.App;

/// <summary>A screen with characters' cells: see <see cref="KZ_CharacterBoxButtonClass"/>.</summary>
public interface ICharacterOwner
{
    void Selected(KZ_CharacterBoxButtonClass cell);
}

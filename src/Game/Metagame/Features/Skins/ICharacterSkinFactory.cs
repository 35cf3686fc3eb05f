using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Makes skins: new ones, and those of the saved game.</summary>
public interface ICharacterSkinFactory
{
    CharacterSkin Create(CharacterSkinId characterSkinId);

    CharacterSkin Create(CharacterSkinState characterSkinState);
}

namespace Skyline.Metagame.Features.Skins;

/// <summary>Gives access to the saved conditions of skins.</summary>
public interface ICharacterSkinUnlockerSetProvider
{
    CharacterSkinUnlockerSet Get();
}

using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <inheritdoc cref="ICharacterSkinFactory"/>
public sealed class CharacterSkinFactory(ICharacterSkinConfiguration characterSkinConfiguration) : ICharacterSkinFactory
{
    private readonly ICharacterSkinConfiguration _characterSkinConfiguration = AssertUtils.Required(characterSkinConfiguration);

    public CharacterSkin Create(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        return Create(new CharacterSkinState { Id = characterSkinId });
    }

    public CharacterSkin Create(CharacterSkinState characterSkinState) =>
        new(AssertUtils.Required(characterSkinState), _characterSkinConfiguration);
}

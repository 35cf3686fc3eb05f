using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Goals;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <inheritdoc cref="ICharacterSkinUnlockerSetProvider"/>
public sealed class CharacterSkinUnlockerSetProvider(
    IGameStateStorage gameStateStorage,
    ICharacterSkinGoalFactory characterSkinGoalFactory,
    ICharacterSkinConfiguration characterSkinConfiguration) : ICharacterSkinUnlockerSetProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterSkinGoalFactory _characterSkinGoalFactory = AssertUtils.Required(characterSkinGoalFactory);
    private readonly ICharacterSkinConfiguration _characterSkinConfiguration = AssertUtils.Required(characterSkinConfiguration);

    public CharacterSkinUnlockerSet Get() =>
        new(_gameStateStorage.Get().CharacterSkinUnlockerSet, _characterSkinGoalFactory, _characterSkinConfiguration);
}

using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Services;

/// <inheritdoc cref="IGameService"/>
public sealed class GameService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    IGameConfiguration gameConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    ICharacterUnlockConfiguration characterUnlockConfiguration,
    IGameSettingsConfiguration gameSettingsConfiguration,
    IDateTimeProvider dateTimeProvider) : IGameService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly IGameConfiguration _gameConfiguration = AssertUtils.Required(gameConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.Required(contentPackConfiguration);
    private readonly ICharacterUnlockConfiguration _characterUnlockConfiguration = AssertUtils.Required(characterUnlockConfiguration);
    private readonly IGameSettingsConfiguration _gameSettingsConfiguration = AssertUtils.Required(gameSettingsConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.Required(dateTimeProvider);

    public bool IsGameCreated => _gameStateStorage.IsStateExists;

    public Game CreateGame(CreateGameData data)
    {
        AssertUtils.NotNull(data, nameof(data));

        var game = new Game(NewState(data));
        _gameStateStorage.Create(game.State, () => GrantStart(game));
        return game;
    }

    public Game Get() => IsGameCreated
        ? new Game(_gameStateStorage.Get())
        : throw new InvalidOperationException("The game is not created");

    private GameState NewState(CreateGameData data) => new()
    {
        ApplicationStore = data.ApplicationStore,
        DeviceId = data.DeviceId,
        ClientVersion = data.ClientVersion,
        CreatedAt = _dateTimeProvider.UtcNow,
        Player = new PlayerState { Nickname = data.Nickname },

        // These tell players of older versions what is new.
        IsNewFeatureScreenShown = true,
        IsProgressionUnlockShownAfterMigration = true,

        CampaignProgress = { CurrentLevel = _gameSettingsConfiguration.FirstCampaignLevel },
        CharacterUnlock = { UnlockSequence = _characterUnlockConfiguration.GetDefaultUnlockSequence() },
    };

    private void GrantStart(Game game)
    {
        var pack = new ContentPack(
            _gameConfiguration.GetInitialContentPack(), _contentPackConfiguration, RandomServiceProvider.GetDefault());
        _contentModel.ApplyContent(game, pack.DropContent().Select(item => item.Content));
    }
}

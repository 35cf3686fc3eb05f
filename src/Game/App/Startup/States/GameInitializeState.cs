/*
 * Makes sure a current saved game exists before any service builds on it. Enter migrates the
 * stored game or creates one, settles which set of levels it uses, ends outdated loans, and has
 * the district and skin services refresh themselves. All of this works on the state in
 * gameStateStorage, so migration or creation must come first. PreloadedState follows once the
 * refreshes are done.
 */
using Skyline.App.Migration;
using Skyline.Configuration.Settings;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Services.Reporting;
using Skyline.Storage;

namespace Skyline.App.Startup.States;

/// <summary>Creates a new saved game or migrates the existing one.</summary>
public sealed class GameInitializeState(
    GameStateMachine stateMachine, ICampaignConfiguration campaignConfiguration, LevelsGeneratorConfig levelsGeneratorConfig,
    IGameService gameService, IGameMigrateService gameMigrateService, IDeviceSettingsProvider deviceSettingsProvider,
    IGameStateStorage gameStateStorage, IDistrictService districtService, ICharacterSkinService characterSkinService,
    ICharacterService characterService, ICharacterSkillService characterSkillService)
    : AbstractGameState(stateMachine), IState
{
    private const string FirstNickname = "Player";

    public void Enter()
    {
        TechFunnelLogger.WriteEvent("GameInitializeState.Enter");
        if (gameService.IsGameCreated)
        {
            gameMigrateService.Migrate(gameStateStorage.Get());
        }
        else
        {
            CreateGame();
        }

        UpdateLevelsDatabaseId();
        // Has to follow the migration, which can change the CurrentLevel that the loan is compared
        // with.
        EndFormerLoans();
        districtService.RefreshDistricts();
        districtService.RefreshProgressions();
        districtService.RefreshProgressionCounters();
        characterSkinService.RefreshSkinUnlockers();
        StateMachine.Enter<PreloadedState>();
    }

    public void Exit() => TechFunnelLogger.WriteEvent("GameInitializeState.Exit");

    private void CreateGame() => gameService.CreateGame(new CreateGameData
    {
        DeviceId = deviceSettingsProvider.GetDeviceId(),
        ApplicationStore = deviceSettingsProvider.GetApplicationStore(),
        Nickname = FirstNickname,
        ClientVersion = AppVersion.Current,
    });

    private void UpdateLevelsDatabaseId()
    {
        var gameState = gameStateStorage.Get();
        gameState.LevelsDatabaseId = FindLevelsDatabaseId(gameState.LevelsDatabaseId);
        gameStateStorage.Save(gameState);
    }

    /// <summary>Whoever quits during a mission's results still holds what was lent for it.</summary>
    private void EndFormerLoans()
    {
        var gameState = gameStateStorage.Get();
        // Without a LoanLevel there is nothing to end, and a loan for the current level stays
        // valid. One made at level 7 ends once the player is at 8, or at any other level.
        if (gameState.CharacterSet.LoanLevel is { } level && level != gameState.CampaignProgress.CurrentLevel)
        {
            characterSkillService.RemoveAllTemporary();
            characterService.RemoveAllTemporary();
        }
    }

    /// <summary>A saved game keeps its missions, whatever the configuration says, as long as they exist.</summary>
    private string FindLevelsDatabaseId(string? saved)
    {
        // Falls back in order: the saved id, the configured id, then the first set. Each of the
        // first two counts only if it has levels; the last is taken unchecked and needs a
        // LevelsSet that isn't empty.
        if (levelsGeneratorConfig.HasLevels(saved))
        {
            return saved!;
        }

        var configured = campaignConfiguration.LevelsDatabaseId;
        return levelsGeneratorConfig.HasLevels(configured) ? configured : levelsGeneratorConfig.LevelsSet[0].Id;
    }
}

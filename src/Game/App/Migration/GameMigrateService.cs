/*
 * Brings a loaded GameState up to the running version by changing it in place and then saving it.
 * Migrate first repairs the state from the current configuration, then runs the entries of _steps
 * that are newer than the version which last saved the game, and finally stamps the new version.
 * Later steps use objects that the refresh or earlier steps created, so this order matters. The
 * steps pass nothing to each other directly; what one leaves for the next lies in the GameState.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Storage;
using Skyline.Utilities;

namespace Skyline.App.Migration;

/// <inheritdoc cref="IGameMigrateService"/>
/// <remarks>
/// Every version that changed the saved game has a step, which fills in what older versions did not write and corrects what
/// the game's content no longer has. Released steps are never changed: players come from any version.
/// </remarks>
public sealed class GameMigrateService : IGameMigrateService
{
    private const int WebShotGadgetCampaignLevel = 4;
    private const string BlockingSkillLevelUpSequence = "BlockingSkillLevelUp";

    private static readonly CharacterId MainHero = new("Velkar");
    private static readonly SkillId WebShotSkill = new("WebShot");
    private static readonly GadgetId WebShotGadget = new("VelkarGadgetWebShot");
    private static readonly SkillId WebShotGadgetSkill = new("Velkar_Gadget_WebShot_Shot");
    private static readonly CharacterSkinId QuillonSkin = new("quillon_default");
    /// <summary>
    /// CurrentSkinOf maps each of these to QuillonSkin, in the selection as well as among the owned
    /// skins.
    /// </summary>
    private static readonly CharacterSkinId[] FormerQuillonSkins = [new("quillon_default_red"), new("quillon_default_yellow")];
    private static readonly ProgressionCounterId ChestCounter = new("ChestProgressionCounter");
    private static readonly ProgressionCounterId GraffitiCounter = new("GraffitiProgressionCounter");
    private static readonly SideMissionChainId GeneratorChain = new("GeneratorSide");

    /// <summary>Skins that were earned by a goal, and how much of it was enough. Now they have a price, or their goal asks for more.</summary>
    private static readonly (CharacterSkinId Id, int Goal)[] FormerlyEarnedSkins =
        [(new("velkar_box_head"), 15), (new("tolvark_gold"), 350), (new("quillon_kelvo"), 100)];

    private readonly IGameStateStorage _gameStateStorage;
    private readonly ICharacterConfiguration _characterConfiguration;
    private readonly ICharacterUnlockConfiguration _characterUnlockConfiguration;
    private readonly IDistrictProgressionConfigProvider _districtProgressionConfigProvider;
    private readonly IDistrictProgressionConfiguration _districtProgressionConfiguration;
    private readonly (Version Version, Action<GameState> Migrate)[] _steps;

    public GameMigrateService(
        IGameStateStorage gameStateStorage,
        ICharacterConfiguration characterConfiguration,
        ICharacterUnlockConfiguration characterUnlockConfiguration,
        IDistrictProgressionConfigProvider districtProgressionConfigProvider,
        IDistrictProgressionConfiguration districtProgressionConfiguration)
    {
        _gameStateStorage = AssertUtils.Required(gameStateStorage);
        _characterConfiguration = AssertUtils.Required(characterConfiguration);
        _characterUnlockConfiguration = AssertUtils.Required(characterUnlockConfiguration);
        _districtProgressionConfigProvider = AssertUtils.Required(districtProgressionConfigProvider);
        _districtProgressionConfiguration = AssertUtils.Required(districtProgressionConfiguration);
        // Steps run in the order written here, without sorting, so a new one belongs at the end.
        // ToOneQuillonSkin reads the DistrictProgressionSet that ToDistrictProgressions creates,
        // and ToDistricts writes to the MissionChainState and SequenceCompleteAmountSet that
        // ToMissionChains creates.
        _steps =
        [
            (new(3, 19, 0), ToGadgetsAndSideMissions),
            (new(3, 21, 0), ToLastingHealth),
            (new(3, 22, 0), ToNewLootBoxes),
            (new(3, 24, 0), ToDistrictProgressions),
            (new(3, 24, 5), ToOneQuillonSkin),
            (new(3, 24, 10), ToHeroTimers),
            (new(3, 25, 0), ToMissionChains),
            (new(3, 28, 0), ToDistricts),
            (new(3, 29, 0), ToPricedSkins),
        ];
    }

    public void Migrate(GameState gameState)
    {
        AssertUtils.NotNull(gameState, nameof(gameState));

        // If the version can't be parsed, skip the old steps: repeating them would remove progress.
        var isKnown = Version.TryParse(gameState.ClientVersion, out var savedBy);
        // Needed even when the version is unknown, and ahead of the steps, because they use
        // SkinSet and CharacterSkinUnlockerSet without a null check.
        RefreshFromConfiguration(gameState);
        foreach (var (version, migrate) in _steps)
        {
            // The comparison is strict, so a game saved by a step's own version doesn't get that
            // step. A save from 3.24.3 skips the first four steps and begins with ToOneQuillonSkin
            // at 3.24.5.
            if (isKnown && version > savedBy)
            {
                migrate(gameState);
            }
        }

        // Stamped after the steps, so that the next start compares with this version and doesn't
        // repeat them. If a step throws, neither this line nor the Save is reached.
        gameState.ClientVersion = AppVersion.Current;
        _gameStateStorage.Save(gameState);
    }

    private void RefreshFromConfiguration(GameState gameState)
    {
        // There are three cases. Without an id the whole CharacterUnlock is replaced by one with
        // the default sequence; an id the configuration knows gets the configured sequence; an id
        // it doesn't know keeps the saved sequence.
        var unlockId = gameState.CharacterUnlock?.UnlockSequence?.Id;
        if (string.IsNullOrEmpty(unlockId))
        {
            gameState.CharacterUnlock = new() { UnlockSequence = _characterUnlockConfiguration.GetDefaultUnlockSequence() };
        }
        else if (_characterUnlockConfiguration.TryGetUnlockSequence(unlockId, out var unlockSequence))
        {
            gameState.CharacterUnlock!.UnlockSequence = unlockSequence;
        }

        gameState.CharacterSkinUnlockerSet ??= new();
        foreach (var hero in gameState.CharacterSet.Characters)
        {
            // Only heroes without a skin set get one, which owns and wears the default skin;
            // existing choices stay.
            hero.SkinSet ??= WithSkin(_characterConfiguration.GetDefaultSkin(hero.Id));
        }
    }

    /// <summary>
    /// The selected skin is also put into the owned list, so the selection is always among the
    /// skins of a new set.
    /// </summary>
    private static CharacterSkinSetState WithSkin(CharacterSkinId skinId) =>
        new() { SelectedSkin = skinId, Skins = [new CharacterSkinState { Id = skinId }] };

    /// <summary>
    /// Fills in only what is null, so data that is already there survives. ReplaceWebShot must come
    /// last, since it adds to the GadgetSet and CompletedEvents made here.
    /// </summary>
    private static void ToGadgetsAndSideMissions(GameState gameState)
    {
        gameState.HeroesSquad ??= new();
        gameState.EncounterProgress ??= new();
        gameState.LootBoxProgressState.OpenedGraffiti ??= [];
        gameState.LootBoxProgressState.OpenedChest ??= [];
        gameState.ShopState ??= new();
        gameState.SideMissionProgress ??= new();
        gameState.TutorialProgress.CompletedEvents ??= [];
        gameState.Player.Tags ??= [];
        foreach (var hero in gameState.CharacterSet.Characters)
        {
            hero.GadgetSet ??= new();
        }

        ReplaceWebShot(gameState);
    }

    /// <summary>The main hero's shot became a gadget, which players far enough in the campaign have already.</summary>
    private static void ReplaceWebShot(GameState gameState)
    {
        var hero = gameState.CharacterSet.Characters.Find(hero => hero.Id == MainHero);
        // The skill goes at any campaign level; only the gadget depends on the level checked
        // below.
        hero?.Skills.RemoveAll(skill => skill.Id == WebShotSkill);
        if (hero is null || gameState.CampaignProgress.CurrentLevel < WebShotGadgetCampaignLevel)
        {
            return;
        }

        hero.GadgetSet.Gadgets.Add(new GadgetState
        {
            Id = WebShotGadget,
            Skills = [new SkillState { Id = WebShotGadgetSkill, Level = new ReactiveProperty<int>(1) }],
        });
        hero.GadgetSet.EquippedGadgets.Add(WebShotGadget);
        // Players beyond this level are set back to it: someone at level 9 continues from 4, while
        // someone at 3 has already left through the return above. The two tutorial entries below
        // mark as done what would otherwise count as still open.
        gameState.CampaignProgress.CurrentLevel = WebShotGadgetCampaignLevel;
        gameState.TutorialProgress.CompletedEvents.Add(TutorialEventId.VisitedHeroesScreenAfterTutorial);
        gameState.TutorialProgress.CompletedSequences.Add(BlockingSkillLevelUpSequence);
    }

    private static void ToLastingHealth(GameState gameState)
    {
        var heroes = gameState.CharacterSet;
        // Every hero starts with full health, as 1 is the whole of a normalized value. A set that
        // already exists is kept.
        heroes.CharacterHealthSet ??=
            [.. heroes.Characters.Select(hero => new CharacterHealthState { Id = hero.Id, HealthNormalized = 1 })];
    }

    /// <summary>
    /// Clears the records of opened boxes. As this runs before ToDistrictProgressions, a save older
    /// than 3.22.0 enters that step with both counters at zero.
    /// </summary>
    private static void ToNewLootBoxes(GameState gameState)
    {
        gameState.LootBoxProgressState.OpenedChest.Clear();
        gameState.LootBoxProgressState.OpenedGraffiti.Clear();
    }

    private void ToDistrictProgressions(GameState gameState)
    {
        gameState.CharacterSkinUnlockerSet.ProgressionRewardUnlockers ??= [];
        // Existing progress is left alone; the unlocker list above is filled in either way.
        if (gameState.DistrictProgressionSet is not null)
        {
            return;
        }

        var business = _districtProgressionConfigProvider.Get(DistrictId.Business);
        // Strictly above the required level here, whereas ToOneQuillonSkin also accepts the level
        // itself. With a required level of 5, a player at 5 gets 0 experience now and is raised to
        // the first level by that later step.
        var isUnlocked = gameState.CampaignProgress.CurrentLevel > business.CampaignLevelRequiredForUnlock;
        var lootBoxes = gameState.LootBoxProgressState;
        gameState.IsNewFeatureScreenShown = !isUnlocked;
        gameState.DistrictProgressionSet = new()
        {
            Districts =
            [
                new DistrictProgressionState
                {
                    // Experience starts at exactly what level 1 asks for, or at 0 while the
                    // district is locked. The counters take over the boxes opened so far, summed
                    // over the scenes: 2 in one scene and 3 in another give 5.
                    DistrictId = DistrictId.Business,
                    Experience = isUnlocked ? _districtProgressionConfiguration.GetExperienceRequired(1, business) : 0,
                    Counters =
                    [
                        new ProgressionCounterState { Id = ChestCounter, Current = lootBoxes.OpenedChest.Values.Sum(scene => scene.Count) },
                        new ProgressionCounterState
                        {
                            Id = GraffitiCounter, Current = lootBoxes.OpenedGraffiti.Values.Sum(scene => scene.Count),
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// Relies on the SkinSet of each hero, which the refresh guarantees, and on a Business entry in
    /// DistrictProgressionSet; First throws if there is none.
    /// </summary>
    private void ToOneQuillonSkin(GameState gameState)
    {
        foreach (var skinSet in gameState.CharacterSet.Characters.Select(hero => hero.SkinSet))
        {
            skinSet.SelectedSkin = CurrentSkinOf(skinSet.SelectedSkin);
            // Distinct is needed because both former skins turn into the same one: red, yellow and
            // a third skin become the default and the third. Without it the default would be owned
            // twice.
            var current = skinSet.Skins.Select(skin => CurrentSkinOf(skin.Id)).Distinct();
            skinSet.Skins = [.. current.Select(skinId => new CharacterSkinState { Id = skinId! })];
        }

        var business = _districtProgressionConfigProvider.Get(DistrictId.Business);
        var currentLevel = gameState.CampaignProgress.CurrentLevel;
        // Overrides the value ToDistrictProgressions may have set just before, so for saves older
        // than 3.24.0 this one counts.
        gameState.IsNewFeatureScreenShown = true;
        gameState.IsProgressionUnlockShownAfterMigration = currentLevel < business.CampaignLevelRequiredForUnlock;
        gameState.IsNeedShowProgressionPopup = false;

        var progression = gameState.DistrictProgressionSet.Districts.First(district => district.DistrictId == DistrictId.Business);
        if (currentLevel >= business.CampaignLevelRequiredForUnlock)
        {
            var firstLevel = _districtProgressionConfiguration.GetExperienceRequired(1, business);
            // Max lifts the experience to level 1 at least and never lowers what was earned beyond
            // it.
            progression.Experience = Math.Max(progression.Experience, firstLevel);
        }
    }

    /// <summary>
    /// A null selection matches no former skin and comes back as null.
    /// </summary>
    private static CharacterSkinId? CurrentSkinOf(CharacterSkinId? skinId) =>
        Array.Exists(FormerQuillonSkins, former => former == skinId) ? QuillonSkin : skinId;

    private static void ToHeroTimers(GameState gameState) => gameState.TimerSetState ??= new();

    private static void ToMissionChains(GameState gameState)
    {
        gameState.SideMissionProgress.ProposedSideMissionChains ??= [];
        gameState.SideMissionProgress.SequenceCompleteAmountSet ??= [];
        gameState.SideMissionProgress.MissionsAttemptAmountSet ??= [];
        gameState.MissionChainState ??= new();
    }

    /// <summary>
    /// Players who haven't reached the unlock level only get the empty DistrictSet; the resets
    /// below are for the others.
    /// </summary>
    private void ToDistricts(GameState gameState)
    {
        gameState.DistrictSet ??= new();

        var unlockLevel = _districtProgressionConfigProvider.Get(DistrictId.Business).CampaignLevelRequiredForUnlock;
        if (gameState.CampaignProgress.CurrentLevel < unlockLevel)
        {
            return;
        }

        // Sets players beyond the unlock level back to it, so with an unlock level of 5 someone at
        // 12 resumes at 5. The mission chain is reset along with it, as its state belongs to the
        // progress given up here.
        gameState.CampaignProgress.CurrentLevel = unlockLevel;
        gameState.MissionChainState.IsSideMissionChainActive = false;
        gameState.MissionChainState.CollectedProgressionExperience = 0;

        var sideMissions = gameState.SideMissionProgress;
        sideMissions.SequenceCompleteAmountSet[GeneratorChain] = 0;
        // Only the generator chain is dropped as the current one; a player in another chain keeps
        // it.
        if (sideMissions.CurrentSideMissionChainId == GeneratorChain)
        {
            sideMissions.CurrentSideMissionChainId = null;
        }
    }

    /// <summary>Whoever has met a former goal, but hasn't taken its skin yet, has it.</summary>
    private void ToPricedSkins(GameState gameState)
    {
        var unlockers = gameState.CharacterSkinUnlockerSet.GoalUnlockers;
        // A goal counts from its exact amount on: velkar_box_head is earned at 15 but not at 14. A
        // skin without a saved unlocker isn't earned.
        CharacterSkinId[] earned =
            [.. FormerlyEarnedSkins.Where(skin => unlockers.Exists(saved => saved.CharacterSkinId == skin.Id && saved.Goal.Current >= skin.Goal))
                .Select(static skin => skin.Id)];
        foreach (var hero in gameState.CharacterSet.Characters)
        {
            var skins = hero.SkinSet.Skins;
            // The earned list covers all heroes, so Intersect narrows it to skins this hero can
            // wear, and Except drops those already owned to prevent duplicates.
            var missing = earned.Intersect(_characterConfiguration.GetAllSkins(hero.Id)).Except(skins.Select(static skin => skin.Id)).ToArray();
            skins.AddRange(missing.Select(static id => new CharacterSkinState { Id = id }));
        }
    }
}

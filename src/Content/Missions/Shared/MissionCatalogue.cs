using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.City;
using Skyline.Content.City.Districts;
using Skyline.Content.Combat.Breakables;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Encounters;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Side;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Localization;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Environments;
using Skyline.Ui.Hud;
using Skyline.Ui.SideMissions;
using Skyline.Units.Presets;

namespace Skyline.Content.Missions.Shared;

/// <summary>Turns mission definitions into the databases, the templates and the radio messages of one started game.</summary>
public sealed class MissionCatalogue
{
    /// <summary>Only paid while dynamic rewards are switched off.</summary>
    private const int FixedCash = 250;

    private readonly BreakableTemplates _breakables = new();
    private readonly MissionProps _props = new();
    private readonly List<GameObjectAsset> _templates = [.. DeliveryAssets.CreateTemplates()];
    private readonly IUnitsDatabase _units;
    private readonly Cast _cast;
    private readonly LocalizedFrasesDatabase _phrases;

    public MissionCatalogue(IUnitsDatabase units, Cast cast, LocalizedFrasesDatabase phrases)
    {
        (_units, _cast, _phrases) = (units, cast, phrases);
        Side = new SideMissionCatalogue(this, cast);
        _templates.AddRange(Side.Templates);
        Encounters = EncounterCatalogue.Create(this, cast);
        Talks = new TalkCatalogue(phrases);
        AddRadioMessage(CanalWall.Message, Speakers.Dispatcher);
        AddRadioMessage(SideMissionSelectionViewMediator.Postponed, Speakers.Dispatcher);
        Array.ForEach(Encore.Rehearsal, line => AddRadioMessage(line, Speakers.Of(DravmorDefinition.Id)));
        Campaign = new CampaignMissionDatabase("Campaign", AddChains(CampaignRoster.Create()), AddChains(CampaignRoster.CreateDebug()));
    }

    public CampaignMissionDatabase Campaign { get; }

    public SideMissionCatalogue Side { get; }

    public EncounterMissionDatabase Encounters { get; }

    public TalkCatalogue Talks { get; }

    public IReadOnlyList<GameObjectAsset> Templates => _templates;

    public MissionMessageConfigurations Messages { get; } = new()
    {
        CategoryDatabase = [],
        MessagesDatabase = [],
        WalkieTalkieShowTime = 6f,
        MissionTaskShowTime = 3f,
    };

    /// <summary>Registers a mission's radio message and a template for each of its variants.</summary>
    internal GameObjectAssetId[] AddTemplates(MissionDefinition mission)
    {
        var narrative = AddNarrative(mission);
        GameObjectAsset[] templates = [.. mission.Variants.Select((variant, index) => new GameObjectAsset(
            new GameObjectAssetId($"Mission.{mission.Id}.{index}"),
            new Template<MissionEnvironment>(mission.Id, () => Build(mission, variant, narrative))))];
        _templates.AddRange(templates);
        return [.. templates.Select(static template => template.Id)];
    }

    private MissionSetConfig AddChains(IEnumerable<ChainDefinition> chains) => new([.. chains.Select(AddChain)]);

    private CampaignMissionChain AddChain(ChainDefinition chain)
    {
        var entries = chain.Missions.Select(mission => new MissionDatabaseEntry
        {
            Name = mission.Id,
            LoopType = chain.LoopType,
            RegularReward = [new ResourceContent(new Cash(FixedCash))],
            MetaGameType = mission.RewardScreen,
            MissionPrefabs = AddTemplates(mission),
            MissionPoints = mission.AllPlaces,
            IndicatorType = mission.Indicator,
        });
        return new CampaignMissionChain(chain.Name, chain.LoopType, [new SceneMissionSet(new SceneId(CityScene.Name), [.. entries])]);
    }

    private SceneObject Build(MissionDefinition mission, Func<MissionLayout, MissionConfig> variant, IMissionNarrativeConfig? narrative)
    {
        var layout = new MissionLayout(_units, _cast, _breakables, _props);
        var config = variant(layout) with
        {
            StartMissionNarrative = narrative,
            ShowMissionNarrativeOnStart = mission.IsBriefedOnStart,
            ShowMissionIndicator = mission.Indicator != IndicatorType.None,
        };
        layout.Root.Add(new MissionEnvironment { MissionConfig = config, EntryPoint = layout.EntryPoint });
        return layout.Root;
    }

    private MessageMissionNarrativeConfig? AddNarrative(MissionDefinition mission)
    {
        if (mission.Speaker is not { } speaker)
        {
            return null;
        }

        var (name, briefing) = ($"mission.{mission.Id}.name", $"mission.{mission.Id}.briefing");
        var category = new MessageCategoryId(briefing);
        var others = Enumerable.Range(2, 9).Select(number => $"{briefing}.{number}").TakeWhile(key => _phrases.GetFrase(key) is not null);
        string[] briefings = [briefing, .. others];
        Messages.MessagesDatabase.Add(new MessageData(new MessageId(name), author: null, Phrase(name)));
        foreach (var key in briefings)
        {
            AddRadioMessage(new MessageId(key), speaker);
        }

        Messages.CategoryDatabase.Add(new MessageCategoryData(category, [.. briefings.Select(static key => new MessageId(key))]));
        return new MessageMissionNarrativeConfig { MissionNameId = new MessageId(name), MessageCategorySet = [category] };
    }

    private void AddRadioMessage(MessageId id, string speaker) =>
        Messages.MessagesDatabase.Add(new MessageData(id, Phrase(speaker), Phrase(id.ToString()), RadioSounds.RadioCall));

    private LocalizedFrase Phrase(string key) =>
        _phrases.GetFrase(key) ?? throw new InvalidOperationException($"A mission needs the phrase '{key}'.");
}

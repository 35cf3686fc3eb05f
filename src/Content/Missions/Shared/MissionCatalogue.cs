using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.City;
using Skyline.Content.City.Districts;
using Skyline.Content.Combat.Breakables;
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
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases.Environments;
using Skyline.Ui.Hud;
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
        MissionTaskShowTime = 3f,
    };

    /// <summary>Registers a mission's radio messages and a template for each of its layouts.</summary>
    internal GameObjectAssetId[] AddTemplates(MissionDefinition mission)
    {
        var briefings = AddRadioMessages(mission);
        GameObjectAsset[] templates = [.. mission.Variants.Select((variant, index) => new GameObjectAsset(
            new GameObjectAssetId($"Mission.{mission.Id}.{index}"),
            new Template<MissionEnvironment>(mission.Id, () => Build(mission, variant, briefings[briefings.Count > 1 ? index : 0]))))];
        _templates.AddRange(templates);
        return [.. templates.Select(static template => template.Id)];
    }

    internal static MessageId CallOf(string mission, int number) => new($"mission.{mission}.call.{number}");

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

    private SceneObject Build(MissionDefinition mission, Func<MissionLayout, MissionConfig> variant, Briefing briefing)
    {
        var layout = new MissionLayout(mission.Id, _units, _cast, _breakables, _props);
        var config = variant(layout) with
        {
            StartMissionNarrative = briefing.Narrative,
            ShowMissionNarrativeOnStart = mission.IsBriefedOnStart,
            ShowMissionIndicator = mission.Indicator != IndicatorType.None,
        };
        ThrowIfIncomplete(mission, layout, config);
        layout.Root.Add(new MissionEnvironment { MissionConfig = config, EntryPoint = layout.EntryPoint });
        foreach (var (message, reply) in briefing.Replies)
        {
            layout.Root.Add(new RadioReply(message, reply));
        }

        return layout.Root;
    }

    /// <summary>Finds what would otherwise be missed only by whoever plays that far.</summary>
    private void ThrowIfIncomplete(MissionDefinition mission, MissionLayout layout, MissionConfig config)
    {
        if (layout.HasAftermath && config is not TimelineFightMissionConfig { HideMissionEnvironmentDuringCutscene: true })
        {
            throw new InvalidOperationException(
                $"The mission '{mission.Id}' shows nothing of its {nameof(MissionLayout.AfterCutscene)} unless it sets "
                + $"{nameof(TimelineFightMissionConfig.HideMissionEnvironmentDuringCutscene)}.");
        }

        if (layout.Calls.Find(call => !Messages.MessagesDatabase.Any(message => message.Id == call)) is { } unknown)
        {
            throw new InvalidOperationException($"The mission '{mission.Id}' needs the phrase '{unknown}', and all numbers before it.");
        }
    }

    /// <summary>Returns a briefing for each layout, or one for all of them.</summary>
    private IReadOnlyList<Briefing> AddRadioMessages(MissionDefinition mission)
    {
        for (var number = 1; Has(CallOf(mission.Id, number)); number++)
        {
            AddRadioMessage(CallOf(mission.Id, number), mission.Caller);
        }

        if (mission.Speaker is not { } speaker)
        {
            return [new(null, [])];
        }

        var name = new MessageId($"mission.{mission.Id}.name");
        Messages.MessagesDatabase.Add(new MessageData(name, author: null, Phrase(name.ToString())));
        int[] numbers = [1, .. Enumerable.Range(2, 9).TakeWhile(number => Has(Message("briefing", number)))];
        return numbers.Length > 1 && numbers.Length == mission.Variants.Count
            ? [.. numbers.Select(number => AddBriefing(number))]
            : [AddBriefing(numbers)];

        bool Has(MessageId id) => _phrases.GetFrase(id.ToString()) is not null;

        MessageId Message(string kind, int number) => new($"mission.{mission.Id}.{kind}{(number == 1 ? "" : $".{number}")}");

        Briefing AddBriefing(params int[] group)
        {
            List<(MessageId, MessageId)> replies = [];
            foreach (var number in group)
            {
                AddRadioMessage(Message("briefing", number), speaker);
                if (Has(Message("reply", number)))
                {
                    AddRadioMessage(Message("reply", number), mission.Caller);
                    replies.Add((Message("briefing", number), Message("reply", number)));
                }
            }

            var category = new MessageCategoryId(Message("briefing", group[0]).ToString());
            Messages.CategoryDatabase.Add(new MessageCategoryData(category, [.. group.Select(number => Message("briefing", number))]));
            return new(new MessageMissionNarrativeConfig { MissionNameId = name, MessageCategorySet = [category] }, replies);
        }
    }

    private void AddRadioMessage(MessageId id, string speaker) =>
        Messages.MessagesDatabase.Add(new MessageData(id, Phrase(speaker), Phrase(id.ToString()), RadioSounds.RadioCall));

    private LocalizedFrase Phrase(string key) =>
        _phrases.GetFrase(key) ?? throw new InvalidOperationException($"A mission needs the phrase '{key}'.");

    /// <param name="Narrative">What is said at the start, if anything.</param>
    /// <param name="Replies">What somebody answers to which message.</param>
    private sealed record Briefing(IMissionNarrativeConfig? Narrative, IReadOnlyList<(MessageId Message, MessageId Reply)> Replies);
}

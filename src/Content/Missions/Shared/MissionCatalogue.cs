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
using Skyline.Metagame.Core.Info;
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
    private readonly MissionProps _props;
    private readonly List<GameObjectAsset> _templates = [.. DeliveryAssets.CreateTemplates()];
    private readonly IUnitsDatabase _units;
    private readonly Cast _cast;
    private readonly LocalizedFrasesDatabase _phrases;

    public MissionCatalogue(IUnitsDatabase units, Cast cast, LocalizedFrasesDatabase phrases)
    {
        _units = units;
        _cast = cast;
        _phrases = phrases;
        _props = new MissionProps(phrases);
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

        // So long takes the longest message, at twelve letters a second.
        WalkieTalkieShowTime = 11f,
        MissionTaskShowTime = 3f,
    };

    /// <summary>Registers a mission's radio messages and a template for each of its layouts.</summary>
    internal GameObjectAssetId[] AddTemplates(MissionDefinition mission, MissionFamily family)
    {
        AddCalls(mission);
        var briefings = AddBriefings(mission);
        GameObjectAsset[] templates = [.. mission.Variants.Select((variant, index) => new GameObjectAsset(
            new GameObjectAssetId($"Mission.{mission.Id}.{index}"),
            new Template<MissionEnvironment>(mission.Id, () => Build(mission, family, variant.Build, briefings[index]))))];
        _templates.AddRange(templates);
        return [.. templates.Select(static template => template.Id)];
    }

    internal static MessageId CallOf(string mission, string name) => new($"mission.{mission}.call.{name}");

    private MissionSetConfig AddChains(IEnumerable<ChainDefinition> chains) => new([.. chains.Select(AddChain)]);

    private CampaignMissionChain AddChain(ChainDefinition chain)
    {
        var entries = chain.Missions.Select(mission => new MissionDatabaseEntry
        {
            Name = mission.Id,
            LoopType = chain.LoopType,
            RegularReward = [new ResourceContent(new Cash(FixedCash))],
            MetaGameType = mission.RewardScreen,
            MissionPrefabs = AddTemplates(mission, MissionFamily.Campaign),
            MissionPoints = mission.AllPlaces,
            IndicatorType = mission.Indicator,
        });
        return new CampaignMissionChain(chain.Name, chain.LoopType, [new SceneMissionSet(new SceneId(CityScene.Name), [.. entries])]);
    }

    private SceneObject Build(MissionDefinition mission, MissionFamily family, Func<MissionLayout, MissionConfig> variant, Briefing briefing)
    {
        var layout = new MissionLayout(mission.Id, family, _units, _cast, _breakables, _props);
        var config = variant(layout) with
        {
            StartMissionNarrative = briefing.Narrative,
            ShowMissionNarrativeOnStart = mission.IsBriefedOnStart,
            ShowMissionIndicator = mission.Indicator != IndicatorType.None,
        };
        // Without results the next mission begins at once, and the portrait's slow motion would reach into it.
        if (!layout.HasWin && mission.RewardScreen != CompleteScreenType.None)
        {
            layout.OnWin(act: null, new WinPortrait());
        }

        ThrowIfIncomplete(mission, layout, config);
        layout.Root.Add(new MissionEnvironment { MissionConfig = config, EntryPoint = layout.EntryPoint });
        if (briefing.Reply is var (message, reply))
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
            throw new InvalidOperationException($"The mission '{mission.Id}' needs the phrase '{unknown}'.");
        }
    }

    private void AddCalls(MissionDefinition mission)
    {
        var start = CallOf(mission.Id, name: "").ToString();
        foreach (var phrase in _phrases.Frases.Where(phrase => phrase.FraseKey.StartsWith(start, StringComparison.Ordinal)))
        {
            AddRadioMessage(new MessageId(phrase.FraseKey), mission.Caller);
        }
    }

    /// <summary>Returns the briefing of each layout.</summary>
    private Briefing[] AddBriefings(MissionDefinition mission)
    {
        if (mission.Speaker is not { } speaker)
        {
            return [.. mission.Variants.Select(static _ => new Briefing(null, null))];
        }

        var title = new MessageId($"mission.{mission.Id}.name");
        Messages.MessagesDatabase.Add(new MessageData(title, author: null, Phrase(title.ToString())));
        return [.. mission.Variants.Select(variant => AddBriefing(variant.Name is { } name ? $".{name}" : ""))];

        Briefing AddBriefing(string ending)
        {
            var message = new MessageId($"mission.{mission.Id}.briefing{ending}");
            var reply = new MessageId($"mission.{mission.Id}.reply{ending}");
            AddRadioMessage(message, speaker);
            var hasReply = _phrases.GetFrase(reply.ToString()) is not null;
            if (hasReply)
            {
                AddRadioMessage(reply, mission.Caller);
            }

            var category = new MessageCategoryId(message.ToString());
            Messages.CategoryDatabase.Add(new MessageCategoryData(category, [message]));
            return new(
                new MessageMissionNarrativeConfig { MissionNameId = title, MessageCategorySet = [category] },
                hasReply ? (message, reply) : null);
        }
    }

    private void AddRadioMessage(MessageId id, string speaker) =>
        Messages.MessagesDatabase.Add(new MessageData(id, Phrase(speaker), Phrase(id.ToString()), RadioSounds.RadioCall));

    private LocalizedFrase Phrase(string key) =>
        _phrases.GetFrase(key) ?? throw new InvalidOperationException($"A mission needs the phrase '{key}'.");

    /// <param name="Narrative">What is said at the start, if anything.</param>
    /// <param name="Reply">What somebody answers to it, if anything.</param>
    private sealed record Briefing(IMissionNarrativeConfig? Narrative, (MessageId Message, MessageId Answer)? Reply);
}

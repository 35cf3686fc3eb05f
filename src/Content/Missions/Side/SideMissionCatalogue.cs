using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.City;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Ui.Kit;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Content.Missions.Side;

/// <summary>Turns the chains of the <see cref="SideRoster"/> into their database, templates and pictures.</summary>
public sealed class SideMissionCatalogue
{
    private const int Cash = 300;

    private static readonly SceneId Scene = new(CityScene.Name);

    private readonly SideChainDefinition[] _chains = SideRoster.Create();
    private readonly List<GameObjectAsset> _templates = [];
    private readonly MissionCatalogue _missions;
    private readonly Cast _cast;

    public SideMissionCatalogue(MissionCatalogue missions, Cast cast)
    {
        _missions = missions;
        _cast = cast;
        Database = new SideMissionDatabase
        {
            DefaultScene = Scene,
            SideMissionChains = [.. _chains.Select(AddChain)],
            SideMissionChainTypes = [.. Enum.GetValues<ChainType>().Select(ListChains)],
        };
    }

    public SideMissionDatabase Database { get; }

    /// <summary>The quest givers.</summary>
    public IReadOnlyList<GameObjectAsset> Templates => _templates;

    public IEnumerable<SpriteAsset> CreateSprites() =>
    [
        .. _chains.Select(static chain => new SpriteAsset(PictureId(chain), chain.CreatePicture())),
        new(BorderId(ChainType.Finite), SidePictures.Border(Palette.Teal)),
        new(BorderId(ChainType.Infinite), SidePictures.Border(Palette.Sky)),
        new(BorderId(ChainType.InfiniteConditional), SidePictures.Border(Palette.Coral)),
    ];

    private static SpriteAssetId PictureId(SideChainDefinition chain) => new($"Side.{chain.Id}");

    private static SpriteAssetId BorderId(ChainType type) => new($"Side.Border.{type}");

    private SideMissionChainType ListChains(ChainType type) =>
        new(type, [.. _chains.Where(chain => chain.Type == type).Select(static chain => new SideMissionChainId(chain.Id))]);

    private SideMissionChainDatabaseEntry AddChain(SideChainDefinition chain) => new()
    {
        Name = chain.Id,
        LocalizedName = new LocalizationId($"side.{chain.Id}.name"),
        LocalizedDescription = new LocalizationId($"side.{chain.Id}.description"),
        SideMissions = [.. chain.CreateMissions().Select(AddMission)],
        SideMissionSpriteId = PictureId(chain),
        SideMissionTypeSpriteId = FinishedMission.GetIconId(chain.Indicator),
        SideMissionBorderSpriteId = BorderId(chain.Type),
    };

    private SideMissionDatabaseEntry AddMission(SideMission side)
    {
        _templates.AddRange(side.Visitors.Append(side.Giver).OfType<QuestGiver>().Select(person => person.CreateTemplate(_cast)));
        return new SideMissionDatabaseEntry
        {
            Scene = Scene,
            Name = side.Mission.Id,
            Reward = [new ResourceContent(new Cash(Cash))],
            InteractableObjectConfig = side.Giver?.Config,
            MetaGameType = side.Mission.RewardScreen,
            MissionPrefabs = [.. _missions.AddTemplates(side.Mission, MissionFamily.Side)],
            MissionPoints = [.. side.Mission.AllPlaces.Select(static place => new SideMissionPoint(PrefabRotation: 0f, place))],
            IndicatorType = side.Mission.Indicator,
        };
    }
}

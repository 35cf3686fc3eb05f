using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.World.LootBoxes;

/// <summary>A scene's graffiti, which a feature switch can hide.</summary>
public sealed class GraffitiLootBoxStorage : LootBoxStorage
{
    private IGameFeaturesConfiguration _features = null!;

    public override LootBoxType LootBoxType => LootBoxType.Graffiti;

    protected override bool IsLootBoxesFree => Configuration.IsGraffitiAdRewardDisabled;

    protected override string OpenedEventName => "LocationGraffitiCompleted";

    [Inject]
    public void Construct(IGameFeaturesConfiguration features) => _features = features;

    protected override Dictionary<string, List<int>> OpenedIn(LootBoxProgressState state) => state.OpenedGraffiti;

    protected override IReadOnlyList<LootBoxObjectConfig> BoxesOf(LootBoxStorageConfig scene) => scene.Graffities;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.IsActive = _features.IsGraffitiEnabled;
    }
}

using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Services.Reporting;
using Skyline.Units.Player;
using Skyline.World.Districts;

namespace Skyline.World.LootBoxes;

/// <summary>Holds the boxes placed under it, restores them from the saved game, and saves and reports each opening.</summary>
public abstract class LootBoxStorage : Component, ILootBoxStorage
{
    private readonly List<BaseLootBoxObject> _lootBoxes = [];
    private IDistrictIdProvider _districtIdProvider = null!;
    private IGameStateStorage _gameStateStorage = null!;
    private IPlayerProvider _playerProvider = null!;
    private ILootBoxStorageRegister _register = null!;
    private IGameMetricWriter _metricWriter = null!;
    private BaseLootBoxObject _currentLootBox = null!;

    public required LootBoxStorageConfigs Configs { get; init; }

    public required SceneId SceneId { get; init; }

    public abstract LootBoxType LootBoxType { get; }

    public bool IsCurrentLootBoxFree => IsLootBoxesFree || !CurrentConfig.HasAdvertise;

    public Cash CurrentLootBoxReward => new(CurrentConfig.Cash);

    protected ILootBoxesConfiguration Configuration { get; private set; } = null!;

    protected abstract bool IsLootBoxesFree { get; }

    protected abstract string OpenedEventName { get; }

    /// <summary>The ids opened in this scene.</summary>
    protected List<int> Progress
    {
        get
        {
            var opened = OpenedIn(_gameStateStorage.Get().LootBoxProgressState);
            return opened.GetValueOrDefault(SceneId.ToString()) ?? (opened[SceneId.ToString()] = []);
        }
    }

    private LootBoxObjectConfig CurrentConfig =>
        BoxesOf(Configs.StorageConfigs.First(scene => scene.SceneId == SceneId)).First(box => box.LootBoxId == _currentLootBox.Id);

    [Inject]
    public void Construct(
        IDistrictIdProvider districtIdProvider, IGameStateStorage gameStateStorage, IPlayerProvider playerProvider,
        ILootBoxesConfiguration configuration, ILootBoxStorageRegister register, IGameMetricWriter metricWriter)
    {
        _districtIdProvider = districtIdProvider;
        _gameStateStorage = gameStateStorage;
        _playerProvider = playerProvider;
        Configuration = configuration;
        _register = register;
        _metricWriter = metricWriter;
    }

    public void SetCurrentLootBox(BaseLootBoxObject lootBox) => _currentLootBox = lootBox;

    public void OpenCurrentLootBox()
    {
        var district = _districtIdProvider.GetDistrictId(_currentLootBox.Object.Position);
        Progress.Add(_currentLootBox.Id);
        _gameStateStorage.Save(_gameStateStorage.Get());
        Analytics.LocationLootBoxOpened(OpenedEventName, _currentLootBox.Id, _lootBoxes.Count(static box => !box.IsActive) + 1, district);
        _currentLootBox.Open(_playerProvider.Player!.Body.Transform!, CurrentConfig.Cash);
        _metricWriter.WriteMetric(new OpenLootBoxMetric(LootBoxType, district));
    }

    protected abstract Dictionary<string, List<int>> OpenedIn(LootBoxProgressState state);

    protected abstract IReadOnlyList<LootBoxObjectConfig> BoxesOf(LootBoxStorageConfig scene);

    protected override void OnCreated()
    {
        Object.CollectInChildren(_lootBoxes);
        var opened = Progress;
        foreach (var box in _lootBoxes)
        {
            box.Initialize();
            if (opened.Contains(box.Id))
            {
                box.SetCollected();
            }
        }

        _register.RegisterLootBoxStorage(this);
    }

    protected override void OnDestroyed() => _register.UnregisterLootBoxStorage(this);
}

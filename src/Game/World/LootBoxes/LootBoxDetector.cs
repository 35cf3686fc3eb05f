using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.LootBoxes;

/// <summary>Selects the chest or graffiti that its trigger sphere touches.</summary>
public sealed class LootBoxDetector : UnitComponent
{
    private ILootBoxService _lootBoxService = null!;
    private IPlayerProvider _playerProvider = null!;

    [Inject]
    public void Construct(ILootBoxService lootBoxService, IPlayerProvider playerProvider)
    {
        _lootBoxService = lootBoxService;
        _playerProvider = playerProvider;
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<BaseLootBoxObject>() is { } box)
        {
            _lootBoxService.SetCurrentLootBox(box);
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        if (other.Object.Get<BaseLootBoxObject>() is not null)
        {
            _lootBoxService.RemoveCurrentLootBox();
        }
    }

    /// <summary>A new hero lets go of the last one's box, and touches it himself in the next physics step.</summary>
    protected override void OnEnabled() => _lootBoxService.RemoveCurrentLootBox();

    protected override void OnDisabled()
    {
        // A replaced hero is only removed at the end of the frame, when the new one may already stand at the box.
        if (_playerProvider.Player == Unit)
        {
            _lootBoxService.RemoveCurrentLootBox();
        }
    }
}

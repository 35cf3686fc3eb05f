using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.World.LootBoxes;

/// <summary>Selects the chest or graffiti that its trigger sphere touches.</summary>
public sealed class LootBoxDetector : Component
{
    private ILootBoxService _lootBoxService = null!;

    [Inject]
    public void Construct(ILootBoxService lootBoxService) => _lootBoxService = lootBoxService;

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

    protected override void OnDisabled() => _lootBoxService.RemoveCurrentLootBox();
}

using System.Collections;
using Skyline.Combat.Loot;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;
using Skyline.Services.Audio;

namespace Skyline.World.LootBoxes;

/// <summary>A collectible in the city, which pays once in a saved game.</summary>
public abstract class BaseLootBoxObject : Component
{
    private const int CashPerCoin = 50;

    /// <summary>Unique among the boxes of its kind in its scene; saved games refer to it.</summary>
    public required int Id { get; init; }

    public required LootDropper LootDropper { get; init; }

    /// <summary>The trigger that detectors see.</summary>
    public required Collider Collider { get; init; }

    public required SoundKey OpenSound { get; init; }

    public abstract LootBoxType LootBoxType { get; }

    /// <summary>True until it is opened.</summary>
    public bool IsActive { get; private set; } = true;

    public abstract void Initialize();

    public virtual void SetCollected() => IsActive = Collider.IsEnabled = false;

    /// <summary>Plays the opening. The coins are only for show: the caller pays.</summary>
    public void Open(SceneObject target, int cash)
    {
        IsActive = Collider.IsEnabled = false;
        GlobalAudioPlayer.PlaySFX(OpenSound.Key);
        LootDropper.AddLoot(new Cash(cash / CashPerCoin));
        LootDropper.Drop(target);
        StartCoroutine(OpenLootBox());
    }

    protected abstract IEnumerator OpenLootBox();
}

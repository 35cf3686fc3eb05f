using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Economy;

namespace Skyline.World.LootBoxes;

/// <summary>The timing of a graffiti.</summary>
/// <param name="TimeToStart">Seconds before the finished picture shows.</param>
public sealed record GraffitiLootBoxConfig(float TimeToStart);

/// <summary>A sketch on a wall that the player finishes.</summary>
public sealed class GraffitiLootBox : BaseLootBoxObject
{
    public required GraffitiLootBoxConfig Config { get; init; }

    public required SceneObject CollectedState { get; init; }

    public required SceneObject NotCollectedState { get; init; }

    /// <summary>Shown from the opening on; it hides the change of pictures.</summary>
    public required SceneObject Spray { get; init; }

    public override LootBoxType LootBoxType => LootBoxType.Graffiti;

    public override void Initialize()
    {
        CollectedState.IsActive = false;
        NotCollectedState.IsActive = true;
    }

    public override void SetCollected()
    {
        base.SetCollected();
        CollectedState.IsActive = true;
        NotCollectedState.IsActive = false;
    }

    protected override IEnumerator OpenLootBox()
    {
        Spray.IsActive = true;
        yield return Wait.Seconds(Config.TimeToStart);
        SetCollected();
    }
}

using System.Collections;
using System.Globalization;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Utilities.Coroutines;
using Skyline.World.HeroSense;

namespace Skyline.World.LootBoxes;

/// <summary>The timing of a chest's opening.</summary>
/// <param name="TimeToStart">Seconds in which the lid opens, before the chest dissolves.</param>
/// <param name="TimeToDisappear">Seconds in which it dissolves.</param>
/// <param name="LidAngle">The lid's angle in degrees, by the share of <paramref name="TimeToStart"/> that has passed.</param>
public sealed record LootBoxConfig(float TimeToStart, float TimeToDisappear, Curve LidAngle);

/// <summary>A chest that springs open and dissolves.</summary>
public sealed class ChestLootBox : BaseLootBoxObject
{
    private const string DissolveValueId = "_DissolveValue";

    private IHeroSenseObject? _heroSenseItem;

    public required LootBoxConfig Config { get; init; }

    public required SceneObject Lid { get; init; }

    public required IReadOnlyList<Renderer> Renderers { get; init; }

    /// <summary>Worn only while dissolving, because transparent materials cost more to draw.</summary>
    public required Material DissolveMaterial { get; init; }

    public override LootBoxType LootBoxType => LootBoxType.Chest;

    public override void Initialize()
    {
        _heroSenseItem = Object.Get<IHeroSenseObject>();
        _heroSenseItem?.Init(Id.ToString(CultureInfo.InvariantCulture));
    }

    public override void SetCollected()
    {
        base.SetCollected();
        Object.IsActive = false;
    }

    protected override IEnumerator OpenLootBox()
    {
        _heroSenseItem?.HighlightOff();
        _heroSenseItem?.IsActive = false;
        yield return CoroutineExtention.StartLerp(
            Config.TimeToStart, share => Lid.LocalRotation = Maths.Euler(Config.LidAngle.Evaluate(share), 0f, 0f));
        yield return CoroutineExtention.StartLerp(Config.TimeToDisappear, Dissolve);
        SetCollected();
    }

    private void Dissolve(float share)
    {
        for (var i = 0; i < Renderers.Count; i++)
        {
            Renderers[i].Material = DissolveMaterial;
            Renderers[i].OutlineWidth = 0f;
            Renderers[i].Values.Set(DissolveValueId, share);
        }
    }
}

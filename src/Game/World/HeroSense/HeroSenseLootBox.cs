/*
 * Outlines a chest and fires a signal for its marker, then takes both back after
 * HighlightConfig.LocationTime. HighlightOn starts that timer itself, so the detector never has to
 * end a highlight.
 */
using Skyline.Engine.Rendering;
using Skyline.Services.Reporting;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;

namespace Skyline.World.HeroSense;

/// <summary>Lets hero sense find a chest, which is then outlined and marked for a while.</summary>
public sealed class HeroSenseLootBox : BaseHeroSenseObject
{
    private const string MarkedEvent = "LocationLootboxMarked";

    /// <summary>
    /// Init has to set this before the first highlight, since the analytics and both marker signals
    /// carry it.
    /// </summary>
    private string _id = "";

    public override string Id => _id;

    public override HeroSenseObjectType ObjectType => HeroSenseObjectType.LootBox;

    protected override Highlight? Effect => Object.Get<Highlight>();

    public override void Init(string id) => _id = id;

    public override void HighlightOn()
    {
        Analytics.LocationLootBoxAction(MarkedEvent, Id, DistrictId);
        base.HighlightOn();
        Signals.Fire(new ShowAlertSignal(Id, Object, Unit: null));
        // Drops the timer of an earlier highlight. With a LocationTime of 10, a second scan at 8
        // seconds keeps the chest marked until 18, not 10.
        StopAllCoroutines();
        StartCoroutine(CoroutineExtention.WaitAndStart(HighlightConfig.LocationTime, HighlightOff));
    }

    public override void HighlightOff()
    {
        // Makes repeated calls harmless: the marker is withdrawn once per highlight.
        if (IsHighlighted)
        {
            base.HighlightOff();
            Signals.Fire(new HideAlertSignal(Id));
        }
    }

    protected override void SetHighlightSettings(Highlight effect, bool isOn)
    {
        // The colours and width are written when switching off too, but these two flags decide
        // what is seen.
        effect.IsOutlined = effect.ShowsWhenOccluded = isOn;
        effect.OutlineColor = effect.OccludedColor = HighlightConfig.HighlightColor;
        effect.OutlineWidth = HighlightConfig.BorderWidth;
    }
}

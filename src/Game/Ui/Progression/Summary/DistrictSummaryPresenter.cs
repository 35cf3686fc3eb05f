/*
 * Turns a district's progression into what the summary shows. ShowCounters rebuilds the list of
 * counters and then sets the panel's name and look, while ShowProgress sets the bar's look and
 * hands over the level. Both write to view models that the caller owns, and the presenter keeps no
 * state of its own besides the asset database.
 */
using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Districts.Counters;

namespace Skyline.Ui.Progression.Summary;

/// <summary>Fills the counters and the experience bar from a district's progression.</summary>
public sealed class DistrictSummaryPresenter(IAssetDatabase assets)
{
    public void ShowCounters(DistrictProgressionCountersViewModel panel, DistrictProgression progression)
    {
        // Empties the panel first, so that showing another district doesn't add to the earlier
        // entries. Taking the last one each time keeps the index valid as the list shrinks.
        while (panel.Members.Count > 0)
        {
            panel.Members.RemoveAt(panel.Members.Count - 1);
        }

        var counters = progression.AllCounters;
        // The array sets the order on screen, chests before graffiti. A district without a counter
        // of one type just gets no entry for it.
        foreach (var type in (ReadOnlySpan<LootBoxType>)[LootBoxType.Chest, LootBoxType.Graffiti])
        {
            if (counters.OfType<OpenLootBoxProgressionCounter>().FirstOrDefault(counter => counter.LootBoxType == type) is { } boxes)
            {
                Add(panel, boxes, ValueOf(boxes));
            }
        }

        // All mission counters share one entry, with the sprite and label of the first and the sum
        // of their current values: 2, 0 and 3 show as 5. The district must have at least one
        // mission counter and one kill counter, or the lookups throw.
        var missions = counters.OfType<CompleteMissionProgressionCounter>().ToArray();
        Add(panel, missions[0], $"{missions.Sum(static counter => counter.Current)}");
        var kills = counters.OfType<KillEnemyProgressionCounter>().First();
        Add(panel, kills, ValueOf(kills));

        panel.DistrictFontColor.Value = progression.DistrictInfo.FontColor;
        panel.DistrictName.Value = progression.DistrictInfo.LocalizedNameKey;
        panel.CounterBg.Value = assets.GetSprite(progression.ViewInfo.CountersBgSpriteId);
        panel.CounterDecor.Value = assets.GetSprite(progression.ViewInfo.CountersDecorSpriteId);
    }

    public void ShowProgress(DistrictProgressionProgressViewModel bar, DistrictProgression progression)
    {
        var look = progression.ViewInfo;
        bar.DistrictFontColor.Value = progression.DistrictInfo.FontColor;
        bar.ProgressBg.Value = assets.GetSprite(look.SliderBgSpriteId);
        bar.SetBarBgColor.Execute(look.SliderBgFirstColor, look.SliderBgSecondColor);
        bar.SetBarFillColor.Execute(look.SliderFillFirstColor, look.SliderFillSecondColor);
        bar.SetProgression.Execute(progression.LevelInfo);
    }

    /// <summary>
    /// A current value of 3 with a maximum of 10 gives 3/10; without a maximum it gives just 3.
    /// </summary>
    private static string ValueOf(IProgressionCounterInfo counter) =>
        string.IsNullOrEmpty(counter.MaxValue) ? $"{counter.Current}" : $"{counter.Current}/{counter.MaxValue}";

    /// <summary>
    /// Fills the entry before it joins Members, because joining is what makes the view build a
    /// component for it.
    /// </summary>
    private void Add(DistrictProgressionCountersViewModel panel, IProgressionCounterInfo counter, string value)
    {
        var entry = new DistrictProgressionCounterViewModel();
        entry.Image.Value = assets.GetSprite(counter.SpriteAssetId);
        entry.Label.Value = counter.LocalizedLabelKey;
        entry.Counter.Value = value;
        panel.Members.Add(entry);
    }
}

using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Counters;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.Combo;

/// <summary>Lights a pip for each strike of a chained attack, shows the damage multiplier, and fades out after the last strike.</summary>
public sealed class HitsDamageView : ComponentViewBase<HitsDamageViewModel>
{
    public required PulsingLabel DamageMultiplierLabel { get; init; }

    public required ElementGroup CanvasGroup { get; init; }

    public required PipRow Pips { get; init; }

    /// <summary>Seconds without a strike before the counter fades.</summary>
    public float AutoHideTime { get; init; } = 1.5f;

    public float HideAnimationDuration { get; init; } = 0.5f;

    /// <summary>Seconds between the fades of two pips.</summary>
    public float ItemHideDelay { get; init; } = 0.1f;

    public float ItemHideDuration { get; init; } = 0.1f;

    public bool CanShow { get; set; }

    public int MaxItemsCount
    {
        set
        {
            if (CanShow)
            {
                Pips.SetCount(value);
            }
        }
    }

    public int CurrentItemIndex
    {
        set
        {
            if (!CanShow || !IsRunning)
            {
                return;
            }

            // Also ends a fade that has begun, which would hide the new strike.
            StopAllCoroutines();
            Pips.Light(value);
            CanvasGroup.Opacity = 1f;
            StartCoroutine(AutoHide());
            if (value == 0)
            {
                DamageMultiplierLabel.Label.Text = Format(1f);
            }
        }
    }

    public float DamageMultiplier
    {
        set
        {
            if (CanShow)
            {
                DamageMultiplierLabel.Pulse(Format(value));
            }
        }
    }

    protected override void OnCreated() => Clear();

    protected override void OnDisabled() => Clear();

    private static string Format(float multiplier) =>
        string.Create(LocalizedNumbers.Format, $"x{MathF.Floor(multiplier * 10f) / 10f:0.0}");

    private static IEnumerator HideCanvas(ElementGroup group, float duration) =>
        CoroutineExtention.StartLerp(duration, t => group.Opacity = Maths.Lerp(group.Opacity, 0f, t));

    private IEnumerator AutoHide()
    {
        yield return Wait.Seconds(AutoHideTime);
        StartCoroutine(HideCanvas(CanvasGroup, HideAnimationDuration));
        foreach (var pip in Pips.Items)
        {
            yield return Wait.Seconds(ItemHideDelay);
            StartCoroutine(HideCanvas(pip.Require<ElementGroup>(), ItemHideDuration));
        }

        Pips.HideAllItems();
    }

    private void Clear()
    {
        Pips.HideAllItems();
        CanvasGroup.Opacity = 0f;
    }
}

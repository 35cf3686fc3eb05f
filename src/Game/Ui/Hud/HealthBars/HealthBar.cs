using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>A bar with a health fill, a trailing impact fill and a separator at the fill's edge. It is fed values from 0 to 1.</summary>
public sealed class HealthBar : Component
{
    private readonly CoroutineContainer _setImpactAnimationRoutine = new();
    private readonly CoroutineContainer _initializeHealthAnimationRoutine = new();
    private readonly CoroutineContainer _lowHealthAnimationRoutine = new();
    private HealthBarConfiguration? _configuration;
    private ElementGroup? _canvasGroup;
    private float _currentHealth;
    private bool _isEnabled;

    /// <summary>Scaled by the show animation.</summary>
    public required SceneObject Root { get; init; }

    public required Box HealthBarImage { get; init; }

    public required Slider HealthBarSlider { get; init; }

    public required Box HealthBarImpact { get; init; }

    public required Slider HealthBarImpactSlider { get; init; }

    public required SceneObject HealthBarSeparator { get; init; }

    /// <summary>The bar never writes the opacity of its group.</summary>
    public bool IgnoreChangeAlpha { get; init; }

    /// <summary>Activation plays no show animation and sets neither alpha nor colours.</summary>
    public bool IsSkipPlayEnableAnimation { get; init; }

    public float HealthFill
    {
        get => HealthBarSlider.Value;
        set => HealthBarSlider.Value = value;
    }

    public float HealthImpactFill
    {
        get => HealthBarImpactSlider.Value;
        set => HealthBarImpactSlider.Value = value;
    }

    /// <summary>The opacity of the nearest group at or above the bar.</summary>
    public float Alpha
    {
        set
        {
            if (!IgnoreChangeAlpha)
            {
                (_canvasGroup ??= Object.GetInParents<ElementGroup>())?.Opacity = value;
            }
        }
    }

    private HealthBarConfiguration Configuration => _configuration ?? throw new InvalidOperationException($"{this} has no configuration.");

    public void SetConfiguration(HealthBarConfiguration? configuration)
    {
        if (configuration is not null)
        {
            _configuration = configuration;
            SetGradient(HealthBarImpact, configuration.HealthImpactColor);
            TryActivate();
        }
    }

    public void SetHealthImpact(float value)
    {
        SetHealth(value);
        if (_isEnabled)
        {
            _setImpactAnimationRoutine.Start(AnimateImpact());
        }
    }

    /// <summary>Shows the value at once and unmapped; the impact fill stays.</summary>
    public void SetHealthNoImpact(float value)
    {
        SetHealth(value);
        HealthFill = value;
    }

    public void SetHealth(float value)
    {
        _currentHealth = value;
        if (!_isEnabled)
        {
            return;
        }

        _currentHealth = Configuration.HealthPattern.Evaluate(value);
        UpdateLowHealthBlink();
        RefreshHealthColors();
        StopAnimation();
    }

    public void SetIsVisible(bool isVisible) => Alpha = isVisible ? 1f : 0f;

    /// <summary>The opacity at rest for the current health.</summary>
    public float GetCurrentAlpha()
    {
        foreach (var (threshold, alpha) in Configuration.LowHealthAlpha)
        {
            if (threshold >= _currentHealth)
            {
                return alpha;
            }
        }

        return Configuration.DefaultAlpha;
    }

    public void ApplyBaseAlpha() => Alpha = GetCurrentAlpha();

    public void Reset()
    {
        HealthFill = HealthImpactFill = 1f;
        StopAnimation();
    }

    /// <summary>The low-health blink goes on.</summary>
    public void StopAnimation()
    {
        _setImpactAnimationRoutine.Stop();
        if (_initializeHealthAnimationRoutine.IsPlaying)
        {
            // A hit during the show animation must not leave the bar swollen and tinted for good.
            _initializeHealthAnimationRoutine.Stop();
            Root.LocalScale = Vector3.One;
            HealthBarImage.Color = Color.White;
        }
    }

    protected override void OnEnabled() => TryActivate();

    protected override void OnDestroyed()
    {
        StopAnimation();
        _lowHealthAnimationRoutine.Stop();
    }

    private static void SetGradient(Box fill, Gradient gradient) => SetGradient(fill, gradient.Evaluate(0f), gradient.Evaluate(1f));

    private static void SetGradient(Box fill, Color start, Color end) => fill.Style = fill.Style with { Fill = start, FillEnd = end };

    private static float Weight(Curve curve, float t) => Math.Clamp(curve.Evaluate(t), 0f, 1f);

    private void TryActivate()
    {
        if (_isEnabled || _configuration is null || !Object.IsActiveInScene)
        {
            return;
        }

        _isEnabled = true;
        if (IsSkipPlayEnableAnimation)
        {
            return;
        }

        RefreshHealthColors();
        if (Configuration.PlayInitializeAnimation)
        {
            _initializeHealthAnimationRoutine.Start(AnimateShow(Configuration.InitializeAnimation));
        }
        else
        {
            ApplyBaseAlpha();
        }
    }

    private void RefreshHealthColors()
    {
        if (!_lowHealthAnimationRoutine.IsPlaying)
        {
            SetGradient(HealthBarImage, Configuration.HealthColor);
        }
    }

    private void UpdateLowHealthBlink()
    {
        var blink = Configuration.LowHealthAnimation;
        if (!blink.IsActive)
        {
            return;
        }

        if (_currentHealth > blink.HealthCondition)
        {
            _lowHealthAnimationRoutine.Stop();
        }
        else if (!_lowHealthAnimationRoutine.IsPlaying)
        {
            _lowHealthAnimationRoutine.Start(Blink(blink));
        }
    }

    private IEnumerator Blink(LowHealthAnimationConfiguration blink)
    {
        while (true)
        {
            yield return CoroutineExtention.StartLerp(blink.BlinkDuration, Step);
        }

        void Step(float t)
        {
            var color = blink.ColorLoop.Evaluate(t);
            SetGradient(HealthBarImage, color, color);
        }
    }

    private IEnumerator AnimateImpact()
    {
        var config = Configuration;
        var previousHealth = HealthFill;
        Alpha = config.TakeHitAlpha;
        yield return CoroutineExtention.StartLerp(config.ImpactMainDuration, t =>
        {
            HealthFill = Maths.Lerp(previousHealth, _currentHealth, t);
            ScaleSeparator(t * 0.5f);
        });
        yield return Wait.Seconds(config.ImpactDelay);

        var previousImpact = HealthImpactFill;
        yield return CoroutineExtention.StartLerp(config.ImpactShowDuration, t =>
        {
            HealthImpactFill = Maths.Lerp(previousImpact, _currentHealth, t);
            ScaleSeparator(0.5f + t * 0.5f);
        });

        var restingAlpha = GetCurrentAlpha();
        yield return CoroutineExtention.StartLerp(config.ResetAlphaDuration, t => Alpha = Maths.Lerp(config.TakeHitAlpha, restingAlpha, t));
        ApplyBaseAlpha();

        void ScaleSeparator(float t) =>
            HealthBarSeparator.LocalScale = Vector3.One + config.SeparatorScale * Weight(config.SeparatorScalePattern, t);
    }

    private IEnumerator AnimateShow(ShowHealthBarAnimationConfiguration show)
    {
        var (rootScale, separatorScale) = (Root.LocalScale, HealthBarSeparator.LocalScale);
        return CoroutineExtention.StartLerp(show.AnimationDuration, Step, ApplyBaseAlpha);

        void Step(float t)
        {
            HealthBarImage.Color = show.Color.Evaluate(t);
            HealthFill = HealthImpactFill = _currentHealth * Weight(show.FillHealthPattern, t);
            Root.LocalScale = rootScale + show.PanelScale * Weight(show.ScalePattern, t);
            HealthBarSeparator.LocalScale = separatorScale + show.SeparatorScale * Weight(show.SeparatorScalePattern, t);
        }
    }
}

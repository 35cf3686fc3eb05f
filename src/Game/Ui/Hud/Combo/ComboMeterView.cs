using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Utilities.Text;

namespace Skyline.Ui.Hud.Combo;

/// <summary>Counts the player's hits and rates the combo when it ends.</summary>
public sealed class ComboMeterView : Component
{
    private enum State
    {
        Inactive = 0,
        Active = 1,
        Completed = 2,
    }

    private State _state;
    private int _currentComboValue;
    private IEnumerator? _expire;
    private IEnumerator? _increase;

    public required ComboMeterSettings Settings { get; init; }

    public required Label HitCountText { get; init; }

    public required LocalizedCanvasTextController HitsTextValue { get; init; }

    public required LocalizedCanvasTextController QualityTextValue { get; init; }

    public required ElementGroup CanvasGroup { get; init; }

    /// <summary>Scaled when the completed display appears.</summary>
    public required SceneObject Root { get; init; }

    private Label HitsText => HitsTextValue.FraseText!;

    private Label QualityText => QualityTextValue.FraseText!;

    /// <summary>Hits during the completed display are counted silently and open the next combo.</summary>
    public void OnEnemyHit()
    {
        _currentComboValue++;
        if (_state != State.Completed && IsRunning)
        {
            ShowCurrentValue();
        }
    }

    public void OnPlayerDamageReceived()
    {
        if (Settings.IsComboBreakingEnabled)
        {
            _currentComboValue = 0;
            Reset();
        }
    }

    public void OnLevelComplete()
    {
        if (IsRunning)
        {
            StopRoutines();
            StartCoroutine(SetCompleted());
        }
    }

    protected override void OnEnabled()
    {
        _currentComboValue = 0;
        Reset();
    }

    private static void SetKey(LocalizedCanvasTextController text, string? key)
    {
        text.SetText("");
        text.SetKey(key);
    }

    private static float PingPong(float value, float length) => length - MathF.Abs(value % (2f * length) - length);

    /// <summary>Scales instead of changing the font size, which would rasterize new glyphs in every frame.</summary>
    private static void SetSize(Label label, float size) => label.Object.LocalScale = new Vector3(size / label.Size, size / label.Size, 1f);

    private void Reset()
    {
        _state = State.Inactive;
        StopRoutines();
        HitCountText.Text = "";
        SetKey(HitsTextValue, null);
        SetKey(QualityTextValue, null);
        Root.LocalScale = Vector3.One;
        CanvasGroup.Opacity = 0f;
        SetSizes(_currentComboValue);
    }

    private void StopRoutines()
    {
        StopCoroutine(_increase);
        StopCoroutine(_expire);
        _increase = _expire = null;
    }

    private void SetSizes(int hits)
    {
        SetSize(HitCountText, Settings.GetCountTextSize(hits));
        SetSize(HitsText, Settings.GetHitsTextSize(hits));
        SetSize(QualityText, Settings.GetQualityTextSize(hits));
    }

    private void ShowCurrentValue()
    {
        _state = State.Active;
        CanvasGroup.Opacity = 1f;
        IntegerText.SetText(HitCountText, _currentComboValue);
        HitsTextValue.SetKey(_currentComboValue == 1 ? "Hit" : "Hits");
        HitCountText.Color = HitsText.Color = Settings.GetTextColor(_currentComboValue);
        SetSizes(_currentComboValue);
        StopRoutines();
        StartCoroutine(_increase = Increase());
        StartCoroutine(_expire = ComboExpire());
    }

    private IEnumerator Increase()
    {
        var (size, color) = (Settings.GetCountTextSize(_currentComboValue), Settings.GetTextColor(_currentComboValue));
        for (var elapsed = 0f; elapsed < Settings.IncreaseDuration;)
        {
            elapsed += Runtime.Clock.FrameTime;
            var t = elapsed / Settings.IncreaseDuration;
            SetSize(HitCountText, size * Settings.IncreaseCurve.Evaluate(t));
            HitCountText.Color = Color.Lerp(color, Color.White, Math.Clamp(Settings.IncreaseColorCurve.Evaluate(t), 0f, 1f));
            yield return null;
        }

        SetSize(HitCountText, size);
        HitCountText.Color = color;
    }

    private IEnumerator ComboExpire()
    {
        yield return Wait.Seconds(Settings.DelayBeforeCompleteState - Settings.DecreaseDuration);
        yield return Decrease();
        yield return ShowCompleted();
        if (_currentComboValue < 1)
        {
            Reset();
        }
        else
        {
            ShowCurrentValue();
        }
    }

    private IEnumerator SetCompleted()
    {
        yield return ShowCompleted();
        Reset();
    }

    private IEnumerator Decrease()
    {
        var hits = _currentComboValue;
        var color = Settings.GetTextColor(hits);
        var halfBlink = Settings.DecreaseDuration / Settings.BlinksCount / 2f;
        for (var elapsed = 0f; elapsed < Settings.DecreaseDuration;)
        {
            elapsed += Runtime.Clock.FrameTime;
            var factor = Settings.DecreaseCurve.Evaluate(elapsed / Settings.DecreaseDuration);
            SetSize(HitCountText, Settings.GetCountTextSize(hits) * factor);
            SetSize(HitsText, Settings.GetHitsTextSize(hits) * factor);
            HitCountText.Color = Color.Lerp(color, Color.Black, Math.Clamp(Settings.BlinkStrength * PingPong(elapsed, halfBlink), 0f, 1f));
            yield return null;
        }
    }

    private IEnumerator ShowCompleted()
    {
        _state = State.Completed;
        yield return ComboCompleteAppear(_currentComboValue);
        yield return Wait.Seconds(Settings.CompleteStateDuration);
        SetKey(QualityTextValue, null);
    }

    private IEnumerator ComboCompleteAppear(int comboValue)
    {
        _currentComboValue = 0;
        SetKey(QualityTextValue, Settings.GetQuality(comboValue));
        QualityText.Color = Settings.GetTextColor(comboValue);
        SetSizes(comboValue);
        for (var elapsed = 0f; elapsed < Settings.CompleteDuration;)
        {
            elapsed += Runtime.Clock.FrameTime;
            Root.LocalScale = new Vector3(Settings.CompleteCurve.Evaluate(elapsed / Settings.CompleteDuration));
            CanvasGroup.Opacity = elapsed;
            yield return null;
        }

        Root.LocalScale = Vector3.One;
        CanvasGroup.Opacity = 1f;
    }
}

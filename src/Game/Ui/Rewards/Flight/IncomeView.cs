using System.Collections;
using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>Counts a "+N" up, holds it and hands it over. Amounts that come meanwhile join the count.</summary>
public sealed class IncomeView : Component
{
    private int _cashAmount;
    private int _totalCashAmount;
    private Action? _onComplete;
    private Action<int>? _moveResource;
    private bool _isVisible = true;
    private bool _canChangeMoney = true;
    private bool _coroutineStarted;
    private bool _tryAddCash;

    /// <summary>The count is over; the owner may start the coins' flight.</summary>
    public event Action? PlayCollectEffect;

    public required Label Text { get; init; }

    public required UiAnimator Animation { get; init; }

    public required string ShowCashView { get; init; }

    public required string HideCashView { get; init; }

    /// <summary>Game seconds for which the full amount stays.</summary>
    public float DelayBeforeCollection { get; init; } = 2.5f;

    /// <summary>Hiding completes all that is pending at once, so that no owner waits for a hidden counter.</summary>
    public bool IsVisible
    {
        set
        {
            if (_isVisible == value)
            {
                return;
            }

            _isVisible = value;
            Object.IsActive = value;
            if (!value)
            {
                var pending = _totalCashAmount;
                _totalCashAmount = 0;
                _tryAddCash = false;
                CompleteChangeCash(pending);
            }
        }
    }

    /// <param name="cash">The amount to count.</param>
    /// <param name="onComplete">Called when all requested amounts have been presented.</param>
    /// <param name="moveResource">Called with each presented amount.</param>
    public void PlayCashAnimation(int cash, Action? onComplete, Action<int>? moveResource)
    {
        _totalCashAmount += cash;
        _onComplete = onComplete;
        _moveResource = moveResource;
        StartCoroutine(Request(cash));
    }

    /// <summary>Presents once more, without counting.</summary>
    public void PlayAnimationAfterHide() => StartCoroutine(Present(counts: false));

    private IEnumerator Request(int cash)
    {
        while (!_canChangeMoney)
        {
            yield return null;
        }

        _tryAddCash = true;
        _cashAmount += cash;
        if (!_coroutineStarted)
        {
            yield return Present(counts: true);
        }
    }

    private IEnumerator Present(bool counts)
    {
        _coroutineStarted = true;
        Animation.Play(ShowCashView);
        yield return Count(counts);
        _canChangeMoney = false;
        PlayCollectEffect?.Invoke();
        Animation.Play(HideCashView);
        while (Animation.IsPlaying)
        {
            yield return null;
        }

        _totalCashAmount -= _cashAmount;
        CompleteChangeCash(_cashAmount);
    }

    private IEnumerator Count(bool counts)
    {
        var shown = ShowAmount(0);
        while (_tryAddCash)
        {
            _tryAddCash = false;
            var (start, end) = (shown, _cashAmount);
            for (var time = 0f; counts && time < 1f; time += Runtime.Clock.FrameTime)
            {
                ShowAmount(start + (int)(time * (end - start)));
                yield return null;
            }

            shown = ShowAmount(end);
            var hold = counts ? DelayBeforeCollection : DelayBeforeCollection / 2f;
            for (var time = 0f; time < hold && !_tryAddCash; time += Runtime.Clock.FrameTime)
            {
                yield return null;
            }
        }
    }

    private int ShowAmount(int amount)
    {
        Span<char> text = stackalloc char[12];
        text.TryWrite(CultureInfo.InvariantCulture, $"+{amount}", out var length);
        Text.SetText(text[..length]);
        return amount;
    }

    private void CompleteChangeCash(int cash)
    {
        _cashAmount = 0;
        _canChangeMoney = true;
        _coroutineStarted = false;
        _moveResource?.Invoke(cash);
        if (_totalCashAmount == 0)
        {
            var onComplete = _onComplete;
            _onComplete = null;
            _moveResource = null;
            onComplete?.Invoke();
        }
    }
}

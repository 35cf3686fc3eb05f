using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Coroutines;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;
using Skyline.Utilities.Coroutines;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>A button on the screen that has to be filled in time. Slow motion slows neither its fill nor its time limit.</summary>
public abstract class AbstractQteButtonStep<T>(T config, IPopupProvider popupProvider) : AbstractQteStep<T>(config)
    where T : QteButtonConfiguration
{
    private readonly CoroutineContainer _decayRoutine = new();
    private readonly CoroutineContainer _hideButtonRoutine = new();
    private QTEButtonViewModel? _qteButton;
    private float _fillAmount;

    public sealed override float Impact => 1f;

    public float FillAmount
    {
        get => _fillAmount;
        set
        {
            _fillAmount = Math.Clamp(value, 0f, 1f);
            SetProgress(_fillAmount);
            if (_fillAmount >= 1f && EndsWhenFull)
            {
                Finish(isSuccess: true);
            }
        }
    }

    protected abstract bool IsTapped { get; }

    protected virtual bool EndsWhenFull => true;

    protected virtual bool HasTimeLimit => true;

    /// <summary>Fill gained in a real second.</summary>
    protected virtual float FillSpeed => -Config.DecaySpeed;

    private IReactiveCollection<QTEButtonViewModel> Buttons => field ??= popupProvider.Get<QuickTimeEventsPopupViewModel>().Buttons;

    protected abstract void Attach(QTEButtonViewModel button);

    protected abstract void Detach(QTEButtonViewModel button);

    protected sealed override void OnStart()
    {
        _fillAmount = 0f;
        _qteButton = new QTEButtonViewModel
        {
            Position = { Value = Config.ScreenSpacePosition },
            Visibility = { Value = 1f },
            IsActiveTap = { Value = IsTapped },
            Icon = { Value = Config.Icon },
            InputAction = { Value = Config.InputAction },
        };
        Buttons.Add(_qteButton);
        Attach(_qteButton);
        _decayRoutine.Start(Decay(_qteButton));
    }

    protected sealed override void OnStop()
    {
        _decayRoutine.Stop();
        if (_qteButton is { } button)
        {
            _qteButton = null;
            button.IsActiveTap.Value = false;
            Detach(button);
            _hideButtonRoutine.Start(Hide(button));
        }
    }

    private IEnumerator Decay(QTEButtonViewModel button)
    {
        var clock = Runtime.Current.Clock;
        for (var elapsed = 0f; elapsed < Config.MaxDuration || !HasTimeLimit;)
        {
            button.Progress.Value = _fillAmount;
            yield return null;

            // A pause, as when the window loses focus, must not lose the event.
            var seconds = clock.UnslowedFrameTime;
            elapsed += seconds;
            FillAmount += FillSpeed * seconds;
            if (_qteButton is null)
            {
                yield break;
            }
        }

        Finish(isSuccess: false);
    }

    private void Finish(bool isSuccess)
    {
        if (_qteButton is not { } button)
        {
            return;
        }

        OnStop();
        button.Progress.Value = isSuccess ? 1f : 0f;
        button.PlayCompleteAnimation.Execute(isSuccess);
        if (isSuccess)
        {
            CompleteStep();
        }
        else
        {
            FailStep();
        }
    }

    private IEnumerator Hide(QTEButtonViewModel button)
    {
        yield return Wait.Seconds(Config.HideDelay);
        yield return CoroutineExtention.StartLerp(Config.HideDuration, t => button.Visibility.Value = 1f - t);
        Buttons.Remove(button);
    }
}

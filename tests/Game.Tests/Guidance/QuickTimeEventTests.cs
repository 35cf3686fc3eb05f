using Skyline.Guidance.QuickTimeEvents;
using Skyline.Guidance.QuickTimeEvents.Steps;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;

namespace Skyline.Tests.Guidance;

public sealed class QuickTimeEventTests : GameTest
{
    private static readonly QteButtonStepConfiguration Tap = new() { MaxDuration = 2f, OneTapFillAmount = 0.25f, HideDuration = 0.1f };
    private static readonly QteHoldButtonStepConfiguration Hold = new() { IncreaseSpeed = 1f, DecaySpeed = 1f };

    private readonly QuickTimeEventsPopupViewModel _popup = new();

    [Fact]
    public void Taps_fill_the_button_after_a_wait_that_does_not_count()
    {
        var qte = Start(new QteWaitStepConfiguration(0.5f), Tap);
        Frames(20);
        Assert.Empty(_popup.Buttons);

        Frames(20);
        Click(3);
        Frames(3);
        Assert.Equal((0.75f, ""), (qte.Progress.Value, Told()));

        Click(2);
        Assert.Equal("won", Told());
        Frames(20);
        Assert.Empty(_popup.Buttons);
    }

    [Theory]
    [InlineData(1f, "lost")]
    [InlineData(0.1f, "lost")]
    [InlineData(0f, "")]
    public void Time_runs_out_in_slow_motion_but_not_in_a_pause(float timeScale, string outcome)
    {
        Start(Tap, Hold);
        Game.Clock.TimeScale = timeScale;
        Frames(125);
        Assert.Equal(outcome, Told());
        Assert.Single(_popup.Buttons);
    }

    [Fact]
    public void A_group_waits_for_its_hold_which_only_a_long_press_fills()
    {
        var qte = Start(new QteParallelStepsConfiguration(Hold, Tap));
        var hold = _popup.Buttons.First();
        Click(4);
        hold.SetButtonState.Execute(QTEButtonState.Press);
        Frames(200);
        Assert.Equal((1f, ""), (qte.Progress.Value, Told()));

        hold.SetButtonState.Execute(QTEButtonState.Hold);
        Frames(66);
        Assert.Equal((2f, "won"), (qte.Progress.Value, Told()));
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(0.5f)]
    public void A_member_that_fails_takes_the_buttons_of_its_group_with_it(float seconds)
    {
        Start(new QteParallelStepsConfiguration(Tap with { MaxDuration = seconds }, Hold));
        Frames(60);
        Assert.Equal("lost", Told());
        Assert.Empty(_popup.Buttons);
    }

    [Fact]
    public void A_stopped_event_says_nothing_more()
    {
        Start(Tap).Stop();
        Click(4);
        Frames(150);
        Assert.Equal("", Told());
        Assert.Empty(_popup.Buttons);
    }

    private IQuickTimeEvent Start(params IQuickTimeEventStepConfiguration[] steps)
    {
        var popups = Dummy.Of<IPopupProvider>((nameof(IPopupProvider.Get), _popup));
        var qte = new QuickTimeEventFactory(new QuickTimeEventStepsFactory(popups, signalBus: null!))
            .Create(new QuickTimeEventConfiguration(steps));
        qte.OnComplete += () => Story.Add("won");
        qte.OnFailed += () => Story.Add("lost");
        qte.Start();
        return qte;
    }

    private void Click(int times)
    {
        for (var i = 0; i < times; i++)
        {
            _popup.Buttons.Last().Click.Execute();
        }
    }
}

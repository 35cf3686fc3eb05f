/*
 * Animates one toast on orders from ProgressionExperienceNotificationViewMediator and reports the
 * end of each animation through a command on the view model. ShowProgressionAnimation brings the
 * toast in if it is off screen and fills the bar; ShowLevelUpAnimation empties the bar, after
 * which the mediator may ask for a second fill; HideProgressionAnimation takes the toast away. The
 * view model's numbers must be set before a fill is ordered, as they are read at that moment.
 */
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Toast;

/// <summary>Slides the toast in, fills its bar and slides it out, in game time.</summary>
public sealed class DistrictProgressionExperienceNotificationView : PopupViewBase<DistrictProgressionExperienceNotificationViewModel>
{
    private const float PopupActivationTime = 0.3f;
    /// <summary>
    /// The offsets are where the parts stand while shown; hiding shifts them back to 0.
    /// </summary>
    private const float PopupActivationOffsetY = -100f;
    private const float ExperiencePopupActivationTime = 0.3f;
    private const float ExperiencePopupActivationOffsetY = -75f;

    /// <summary>
    /// Kept so that OnEnabled can look up the district's name again in the current language.
    /// </summary>
    private string? _titleKey;
    /// <summary>
    /// Set by Enter and cleared by Leave, so the second fill after a level-up doesn't repeat the
    /// entrance.
    /// </summary>
    private bool _isOnScreen;
    /// <summary>
    /// True while LevelText holds the level with its translated word, and false once a level-up has
    /// put a bare number there.
    /// </summary>
    private bool _isLevelNamed;

    public required ElementGroup Toast { get; init; }

    public required ElementGroup ExperiencePart { get; init; }

    public required Image Icon { get; init; }

    public required Image BackgroundImage { get; init; }

    public required Image BarBackgroundImage { get; init; }

    public required Image BarFillImage { get; init; }

    public required ExperienceBar Bar { get; init; }

    public required ElementGroup BarFill { get; init; }

    /// <summary>Its phrase takes the district's name.</summary>
    public required LocalizedCanvasTextController TitleText { get; init; }

    public required Label LevelText { get; init; }

    public required LocalizedFrase LevelFrase { get; init; }

    public required Label ExperienceText { get; init; }

    public required Label GainText { get; init; }

    public Sprite? DistrictIcon
    {
        set => Icon.Sprite = value;
    }

    public Sprite? Background
    {
        set => BackgroundImage.Sprite = value;
    }

    public Sprite? SliderBg
    {
        set => BarBackgroundImage.Sprite = value;
    }

    public Sprite? SliderFill
    {
        set => BarFillImage.Sprite = value;
    }

    public string? Title
    {
        set
        {
            _titleKey = value;
            WriteTitle();
        }
    }

    public void SetBarBgColor(Color first, Color second) => Bar.SetBackgroundColors(first, second);

    public void SetBarFillColor(Color first, Color second) => Bar.SetFillColors(first, second);

    public void ShowProgressionAnimation()
    {
        var (slider, start, end) = (Bar.Slider, ViewModel.CurrentLevelExperience.Value, ViewModel.CurrentLevelExperienceGained.Value);
        slider.Max = ViewModel.ExperienceForNextLevel.Value;
        slider.Value = start;
        ShowExperience(start);
        var sequence = new TweenSequence { Owner = this };
        if (!_isOnScreen)
        {
            Enter(sequence);
        }

        // The number counts for 1 second and the bar runs beside it for 1.2, so the sequence
        // completes when the bar arrives. With the entrance of 0.3 and 0.3 seconds in front, a
        // first fill takes 1.8 seconds.
        sequence
            .Append(Tween.To(() => start, ShowExperience, end, 1f))
            .Join(Tween.To(() => start, value => slider.Value = value, end, 1.2f));
        sequence.Completed += ViewModel.ShowProgressionAnimationCompleted.Execute;
        sequence.Play();
    }

    public void ShowLevelUpAnimation(int level)
    {
        // Tells the mediator at the start of the animation, which answers with a haptic pulse.
        ViewModel.ChangeProgressionLevel.Execute();
        LevelText.Text = $"{level}";
        _isLevelNamed = false;
        new TweenSequence { Owner = this }.Append(BarFill.FadeTo(0f, 0.4f)).Play().Completed += () =>
        {
            // The fill becomes visible again and the slider drops to 0 before the command runs,
            // since the mediator may start the next fill inside that call.
            BarFill.Opacity = 1f;
            Bar.Slider.Value = 0f;
            ViewModel.ShowLevelUpAnimationCompleted.Execute();
        };
    }

    /// <summary>
    /// Runs the entrance backwards, the experience part first and then the toast, and waits 0.7
    /// seconds before Leave, so the next toast can't start sooner than 1.3 seconds after the order
    /// to hide.
    /// </summary>
    public void HideProgressionAnimation() => new TweenSequence { Owner = this }
        .Append(ExperiencePart.Element.ShiftTo(0f, ExperiencePopupActivationTime))
        .Join(ExperiencePart.FadeTo(0f, ExperiencePopupActivationTime))
        .Append(Toast.Element.ShiftTo(0f, PopupActivationTime))
        .Join(Toast.FadeTo(0f, PopupActivationTime))
        .Wait(0.7f)
        .Play()
        .Completed += Leave;

    /// <summary>The language may have changed while other windows hid this one.</summary>
    protected override void OnEnabled()
    {
        WriteTitle();
        // A bare number reads the same in any language, so after a level-up it is left alone.
        if (_isLevelNamed)
        {
            WriteLevel();
        }
    }

    /// <summary>
    /// The district's name goes into the title's phrase as its parameter, so it has to be set
    /// before SetLanguage. A key without a phrase gives a null parameter.
    /// </summary>
    private void WriteTitle()
    {
        TitleText.Parameter = TitleText.Database!.GetFrase(_titleKey)?.Value;
        TitleText.SetLanguage();
    }

    private void WriteLevel()
    {
        LevelText.Text = $"{ViewModel.CurrentLevel.Value}<size=50%> {LevelFrase.Value}";
        _isLevelNamed = true;
    }

    /// <summary>
    /// Puts the entrance at the head of the caller's sequence, so the bar starts to fill after both
    /// parts have arrived. The level and the gain are written here and not on a second fill.
    /// </summary>
    private void Enter(TweenSequence sequence)
    {
        _isOnScreen = true;
        Toast.Opacity = 0f;
        ExperiencePart.Opacity = 0f;
        WriteLevel();
        GainText.Text = $"+ {ViewModel.TotalExperienceGained.Value}";
        sequence
            .Append(Toast.FadeTo(1f, PopupActivationTime))
            .Join(Toast.Element.ShiftTo(PopupActivationOffsetY, PopupActivationTime))
            .Append(ExperiencePart.FadeTo(1f, ExperiencePopupActivationTime))
            .Join(ExperiencePart.Element.ShiftTo(ExperiencePopupActivationOffsetY, ExperiencePopupActivationTime));
    }

    private void Leave()
    {
        // Both flags go down before the command runs: the mediator may show the next toast inside
        // that call, and that toast must make its own entrance and not be switched off afterwards.
        _isOnScreen = Object.IsActive = false;
        ViewModel.HideProgressionAnimationCompleted.Execute();
    }

    /// <summary>
    /// Cuts off the fraction of the animated value, so 41.9 shows as 41 and a number appears only
    /// once it is reached.
    /// </summary>
    private void ShowExperience(float value) => ExperienceText.Text = $"{(int)value}/{ViewModel.ExperienceForNextLevel.Value}";
}

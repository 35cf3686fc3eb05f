/*
 * Stands between the experience toast's mediator and its view. Bound properties set the look,
 * unbound numbers wait until the view reads them, and bound commands start the animations. The
 * commands ending in Completed run the other way, from the view to the mediator, and drive the
 * sequence of fill, level-up and hide.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Toast;

/// <summary>The toast that shows a district's experience growing.</summary>
public sealed class DistrictProgressionExperienceNotificationViewModel : PopupViewModelBase
{
    [DataBinding("DistrictIcon")]
    public IReactiveProperty<Sprite?> DistrictIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Background")]
    public IReactiveProperty<Sprite?> Background { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SliderBg")]
    public IReactiveProperty<Sprite?> SliderBg { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SliderFill")]
    public IReactiveProperty<Sprite?> SliderFill { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// Takes both colours of the bar's background in one call.
    /// </summary>
    [CommandBinding("SetBarBgColor")]
    public INotifyCommand<Color, Color> SetBarBgColor { get; } = new NotifyCommand<Color, Color>();

    [CommandBinding("SetBarFillColor")]
    public INotifyCommand<Color, Color> SetBarFillColor { get; } = new NotifyCommand<Color, Color>();

    /// <summary>
    /// Bound as Title and holds a localization key, not text; the view looks the name up itself.
    /// </summary>
    [DataBinding("Title")]
    public IReactiveProperty<string?> TitleKey { get; } = new ReactiveProperty<string?>();

    /// <summary>
    /// Has no binding, like the four numbers after it: a change alone draws nothing. They must be
    /// set before ShowProgressionAnimation is executed.
    /// </summary>
    public IReactiveProperty<int> TotalExperienceGained { get; } = new ReactiveProperty<int>();

    /// <summary>Where the bar starts.</summary>
    public IReactiveProperty<int> CurrentLevelExperience { get; } = new ReactiveProperty<int>();

    /// <summary>Where the bar ends.</summary>
    public IReactiveProperty<int> CurrentLevelExperienceGained { get; } = new ReactiveProperty<int>();

    /// <summary>
    /// Serves both as the slider's maximum and as the number after the slash.
    /// </summary>
    public IReactiveProperty<int> ExperienceForNextLevel { get; } = new ReactiveProperty<int>();

    /// <summary>
    /// Written out when the toast enters. A level-up shows the number passed to
    /// ShowLevelUpAnimation instead.
    /// </summary>
    public IReactiveProperty<int> CurrentLevel { get; } = new ReactiveProperty<int>();

    [CommandBinding("ShowProgressionAnimation")]
    public IActionCommand ShowProgressionAnimation { get; } = new ActionCommand();

    /// <summary>Takes the new level.</summary>
    [CommandBinding("ShowLevelUpAnimation")]
    public INotifyCommand<int> ShowLevelUpAnimation { get; } = new NotifyCommand<int>();

    [CommandBinding("HideProgressionAnimation")]
    public IActionCommand HideProgressionAnimation { get; } = new ActionCommand();

    /// <summary>
    /// Executed by the view when the fill ends; the mediator then chooses between the level-up and
    /// hiding.
    /// </summary>
    public IActionCommand ShowProgressionAnimationCompleted { get; } = new ActionCommand();

    public IActionCommand ShowLevelUpAnimationCompleted { get; } = new ActionCommand();

    /// <summary>
    /// Executed by the view as the level-up animation begins, not when it ends.
    /// </summary>
    public IActionCommand ChangeProgressionLevel { get; } = new ActionCommand();

    public IActionCommand HideProgressionAnimationCompleted { get; } = new ActionCommand();
}

/*
 * Carries a district's level, bar colours and background from
 * DistrictSummaryPresenter.ShowProgress to DistrictProgressionProgressView, through binding names
 * that match the view's members.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>A district's level and experience bar.</summary>
public sealed class DistrictProgressionProgressViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Bound under another name than its own: the view receives it as ProgressFontColor and colours
    /// the current level's text with it.
    /// </summary>
    [DataBinding("ProgressFontColor")]
    public IReactiveProperty<Color> DistrictFontColor { get; } = new ReactiveProperty<Color>();

    [DataBinding("ProgressBg")]
    public IReactiveProperty<Sprite?> ProgressBg { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// A command rather than a property, so that both colours reach the bar in one call.
    /// </summary>
    [CommandBinding("SetBarBgColor")]
    public INotifyCommand<Color, Color> SetBarBgColor { get; } = new NotifyCommand<Color, Color>();

    [CommandBinding("SetBarFillColor")]
    public INotifyCommand<Color, Color> SetBarFillColor { get; } = new NotifyCommand<Color, Color>();

    [CommandBinding("SetProgression")]
    public INotifyCommand<ProgressionLevelInfo> SetProgression { get; } = new NotifyCommand<ProgressionLevelInfo>();
}

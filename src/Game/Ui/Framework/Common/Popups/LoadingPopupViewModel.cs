/*
 * Carries the loading screen's sprites, placement and progress to LoadingPopupView. The string in
 * each DataBinding attribute must equal the name of a property in the view; a name without a
 * counterpart gets no connection and raises no error. UpdateProgress has no attribute, because the
 * view adds its own listener to it.
 */
using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>The loading screen.</summary>
public sealed class LoadingPopupViewModel : PopupViewModelBase
{
    [DataBinding("SplashImage")]
    public IReactiveProperty<Sprite?> SplashImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("LogoImage")]
    public IReactiveProperty<Sprite?> LogoImage { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// Null hides the additional logo.
    /// </summary>
    [DataBinding("AdditionalLogoImage")]
    public IReactiveProperty<Sprite?> AdditionalLogoImage { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// A shift that the view adds to the logo's present position, not a position of its own.
    /// </summary>
    [DataBinding("LogoOffset")]
    public IReactiveProperty<Vector2> LogoOffset { get; } = new ReactiveProperty<Vector2>();

    [DataBinding("ProgressBarOffset")]
    public IReactiveProperty<Vector2> ProgressBarOffset { get; } = new ReactiveProperty<Vector2>();

    [DataBinding("AdditionalLogoOffset")]
    public IReactiveProperty<Vector2> AdditionalLogoOffset { get; } = new ReactiveProperty<Vector2>();

    /// <summary>
    /// Unlike the offsets, this replaces the view's value.
    /// </summary>
    [DataBinding("AdditionalLogoSize")]
    public IReactiveProperty<Vector2> AdditionalLogoSize { get; } = new ReactiveProperty<Vector2>();

    /// <summary>Moves the bar to a fraction of 0..1; the other arguments are the seconds to wait before and after.</summary>
    public INotifyCommand<float, float, float> UpdateProgress { get; } = new NotifyCommand<float, float, float>();
}

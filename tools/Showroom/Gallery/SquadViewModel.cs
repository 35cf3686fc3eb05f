/*
 * Holds the chosen hero, at first GalleryHero.All[0], and publishes each change to the view under
 * the binding name "Hero".
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Showroom.Gallery;

/// <summary>The selected hero.</summary>
internal sealed class SquadViewModel : PageViewModel
{
    [DataBinding("Hero")]
    public IReactiveProperty<GalleryHero> Hero { get; } = new ReactiveProperty<GalleryHero>(GalleryHero.All[0]);

    public IActionCommand OpenSettings { get; } = new ActionCommand();
}

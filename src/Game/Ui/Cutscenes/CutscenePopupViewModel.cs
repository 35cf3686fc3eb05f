using Skyline.Engine.Core.Reactive;
using Skyline.Localization;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Cutscenes;

/// <summary>The letterbox of a cutscene, with its subtitles and titles.</summary>
public sealed class CutscenePopupViewModel : PopupViewModelBase
{
    [DataBinding("Speaker")]
    public IReactiveProperty<LocalizedFrase?> Speaker { get; } = new ReactiveProperty<LocalizedFrase?>();

    [DataBinding("Line")]
    public IReactiveProperty<LocalizedFrase?> Line { get; } = new ReactiveProperty<LocalizedFrase?>();

    /// <summary>Large letters over the picture, such as a villain's name.</summary>
    [DataBinding("Title")]
    public IReactiveProperty<LocalizedFrase?> Title { get; } = new ReactiveProperty<LocalizedFrase?>();
}

using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Cutscenes;

/// <summary>The letterbox of a cutscene, with its subtitles and titles.</summary>
public sealed class CutscenePopupViewModel : PopupViewModelBase
{
    [DataBinding("Speaker")]
    public IReactiveProperty<string> Speaker { get; } = new ReactiveProperty<string>("");

    [DataBinding("Line")]
    public IReactiveProperty<string> Line { get; } = new ReactiveProperty<string>("");

    /// <summary>Large letters over the picture, such as a villain's name.</summary>
    [DataBinding("Title")]
    public IReactiveProperty<string> Title { get; } = new ReactiveProperty<string>("");
}

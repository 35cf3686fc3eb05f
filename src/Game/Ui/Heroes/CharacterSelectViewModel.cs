using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes;

/// <summary>The hero screen's list of heroes.</summary>
public sealed class CharacterSelectViewModel : ScreenViewModelBase
{
    [DataBinding("Character")]
    public IReactiveCollection<CharacterSelectButtonViewModel> Characters { get; } =
        new ReactiveCollection<CharacterSelectButtonViewModel>();
}

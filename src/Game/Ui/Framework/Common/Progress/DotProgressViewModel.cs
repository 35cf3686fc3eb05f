using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Progress;

/// <summary>A value against its maximum, shown as a row of dots.</summary>
public sealed class DotProgressViewModel : ComponentViewModelBase
{
    [DataBinding("MaxValue")]
    public IReactiveProperty<int> MaxValue { get; } = new ReactiveProperty<int>();

    [DataBinding("CurrentValue")]
    public IReactiveProperty<int> CurrentValue { get; } = new ReactiveProperty<int>();
}

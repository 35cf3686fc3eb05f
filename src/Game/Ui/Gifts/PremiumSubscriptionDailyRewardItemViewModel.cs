using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>The daily gift's reward.</summary>
public sealed class PremiumSubscriptionDailyRewardItemViewModel : ComponentViewModelBase
{
    public ContentItemViewModel ContentItemViewModel { get; } = new();

    [DataBinding("IsReady")]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>();
}

using Skyline.Engine.Core.Reactive;

namespace Skyline.Services.Badges;

/// <summary>Counts what is new behind the buttons of menus.</summary>
public interface IVisualNotificationsService
{
    IReadOnlyReactiveProperty<int> GetAmount(string type);

    void SetAmount(string type, int value);
}

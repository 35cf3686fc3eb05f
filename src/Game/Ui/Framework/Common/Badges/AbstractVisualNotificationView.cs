using System.Globalization;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Services.Badges;

namespace Skyline.Ui.Framework.Common.Badges;

/// <summary>A badge that shows the sum of some counters and hides itself at zero.</summary>
public abstract class AbstractVisualNotificationView : Component
{
    private readonly DisposableGroup _disposables = new();

    public Image? InfoIcon { get; init; }

    public Label? CountLabel { get; init; }

    public VisualNotificationStyle Style { get; init; }

    protected IVisualNotificationsService? VisualNotificationsService { get; set; }

    protected abstract IReadOnlyList<string> Keys { get; }

    protected int Total => VisualNotificationsService is { } service ? Keys.Sum(key => service.GetAmount(key).Value) : 0;

    [Inject]
    public void Construct(IVisualNotificationsService service)
    {
        VisualNotificationsService = service;
        Initialize();
    }

    protected void Initialize()
    {
        if (Keys.Count == 0 || VisualNotificationsService is null)
        {
            return;
        }

        OnValueUpdate(0);
        foreach (var key in Keys)
        {
            VisualNotificationsService.GetAmount(key).Subscribe(OnValueUpdate).AddTo(_disposables);
        }
    }

    /// <summary>Called with the new value of the one counter that changed.</summary>
    protected virtual void OnValueUpdate(int count) => SetNotificationsCount(Total);

    protected override void OnDestroyed() => _disposables.Dispose();

    private void SetNotificationsCount(int count)
    {
        CountLabel?.Object.IsActive = Style == VisualNotificationStyle.Count;
        InfoIcon?.Object.IsActive = Style == VisualNotificationStyle.Info;
        CountLabel?.Text = count.ToString(CultureInfo.InvariantCulture);
        Object.IsActive = count > 0;
    }
}

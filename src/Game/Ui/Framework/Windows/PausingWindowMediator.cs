using Skyline.Units.Services;
using Skyline.Utilities;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of mediators whose window pauses the game: one pause per opening, however often it is shown or hidden.</summary>
public abstract class PausingWindowMediator<T>(
    IWindowModelsFactory windowModelsFactory, ITimeScaleService timeScaleService, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), INeedInitialize
    where T : class, IWindowViewModelBase
{
    private bool _isOpen;

    protected T ViewModel { get; private set; } = null!;

    public void Initialize()
    {
        ViewModel = windowModelsFactory.Build<T>(asSingle: true);
        ViewModel.TryShow.AddListener(_ => Enable());
        ViewModel.Hide.AddListener(_ => Disable());
        OnInitialize();
    }

    public sealed override void Enable()
    {
        if (!_isOpen)
        {
            _isOpen = true;
            base.Enable();
            timeScaleService.SetTimeScale(0f);
        }

        ViewModel.Show.Execute(null);
        OnShown();
    }

    public sealed override void Disable()
    {
        if (_isOpen)
        {
            _isOpen = false;
            base.Disable();
            timeScaleService.ResetTimeScale();
            OnHidden();
        }
    }

    protected abstract void OnInitialize();

    /// <summary>Also called when the open window is asked to show again.</summary>
    protected virtual void OnShown()
    {
    }

    protected virtual void OnHidden()
    {
    }
}

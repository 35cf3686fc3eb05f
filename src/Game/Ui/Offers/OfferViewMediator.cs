using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.Ui.Offers;

/// <summary>Opens an offer's popup, or hides it at once where there is nothing to offer, so that whoever waits for it goes on.</summary>
public abstract class OfferViewMediator<T>(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), INeedInitialize
    where T : OfferViewModel
{
    private bool _isShown;

    protected T ViewModel { get; private set; } = null!;

    public virtual void Initialize()
    {
        ViewModel = windowModelsFactory.Build<T>(asSingle: true);
        ViewModel.TryShow.AddListener(_ => Enable());
        ViewModel.Hide.AddListener(_ => Disable());
        ViewModel.Close.AddListener(ClosePopup);
    }

    public sealed override void Enable()
    {
        if (_isShown)
        {
            return;
        }

        if (!CanShow())
        {
            ClosePopup();
            return;
        }

        base.Enable();
        _isShown = true;
        ViewModel.Show.Execute(null);
        OnShown();
    }

    public sealed override void Disable()
    {
        if (_isShown)
        {
            base.Disable();
            _isShown = false;
            OnHidden();
        }
    }

    protected abstract bool CanShow();

    /// <summary>Fills the view model.</summary>
    protected abstract void OnShown();

    protected virtual void OnHidden()
    {
    }

    protected void ClosePopup() => ViewModel.Hide.Execute(null);
}

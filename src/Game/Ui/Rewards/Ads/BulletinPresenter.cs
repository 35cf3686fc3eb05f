/*
 * Shows the single shared bulletin with the game's time stopped, and reports once whether it was
 * watched to the end. Finished and Leave both lead to Close, which undoes everything before it
 * calls back.
 */
using Skyline.Services.Ads.Mediation;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Services;

namespace Skyline.Ui.Rewards.Ads;

/// <summary>Opens the bulletin over its caller, which the navigator would hide, and pauses the game meanwhile.</summary>
public sealed class BulletinPresenter(IPopupProvider popupProvider, ITimeScaleService timeScaleService) : IBulletinPresenter
{
    public void Show(Action<bool> onClosed)
    {
        var bulletin = popupProvider.Get<BulletinViewModel>(asSingle: true);
        bulletin.Finished.AddListener(Finish);
        bulletin.Leave.AddListener(Leave);
        timeScaleService.SetTimeScale(0f);
        bulletin.Show.Execute(null);

        void Finish() => Close(isWatched: true);

        void Leave() => Close(isWatched: false);

        void Close(bool isWatched)
        {
            // Detached first: the view model is reused, and its view raises Finished on every
            // frame after the time is up.
            bulletin.Finished.RemoveListener(Finish);
            bulletin.Leave.RemoveListener(Leave);
            bulletin.Hide.Execute(null);
            timeScaleService.ResetTimeScale();
            onClosed(isWatched);
        }
    }
}

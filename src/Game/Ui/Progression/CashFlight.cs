using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Flight;
using Skyline.Ui.Shop;

namespace Skyline.Ui.Progression;

/// <summary>Shows the cash counter for as long as collected coins fly to it.</summary>
public sealed class CashFlight(IPopupProvider popupProvider, ResourceFlights flights, IInventoryDecorator displayedCash)
{
    public void Fly(Element? source, int amount)
    {
        var counter = popupProvider.Show<CashPopupViewModel>();
        counter.IsAddVisible.Value = false;
        flights.Fly(new Cash(amount), source, displayedCash.AddCash, () =>
        {
            displayedCash.Reset();

            // A window that was opened meanwhile has shown the counter again, with its button, and still needs it.
            if (!counter.IsAddVisible.Value)
            {
                counter.Hide.Execute(null);
            }
        });
    }
}

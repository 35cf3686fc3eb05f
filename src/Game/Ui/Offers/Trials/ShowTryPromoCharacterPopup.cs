using Skyline.Guidance.Actions;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Trials;

/// <summary>At the start of a mission, offers the hero that it lends, if any.</summary>
public sealed class ShowTryPromoCharacterPopup(IWindowProvider windowProvider)
    : ShowPopupAction<TryPromoCharacterViewModel>(windowProvider);

using Skyline.Guidance.Actions;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Previews;

/// <summary>After a mission, presents the skill that it features, if any.</summary>
public sealed class ShowOneTimeOfferPopup(IWindowProvider windowProvider) : ShowPopupAction<OneTimeOfferViewModel>(windowProvider);

using Skyline.Guidance.Actions;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Trials;

/// <summary>At the start of a mission, offers the skill that it lends, if any.</summary>
public sealed class ShowTrySkillPopup(IWindowProvider windowProvider) : ShowPopupAction<TrySkillViewModel>(windowProvider);

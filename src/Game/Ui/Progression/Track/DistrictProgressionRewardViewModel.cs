namespace Skyline.Ui.Progression.Track;

/// <summary>A regular cell of the reward track.</summary>
public sealed class DistrictProgressionRewardViewModel : DistrictProgressionBaseRewardViewModel;

namespace Skyline.Ui.Progression.Header;

/// <summary>Whether a district's button is the shown one, can be chosen, or is locked.</summary>
public enum DistrictProgressionHeaderButtonState
{
    None = 0,
    Active = 1,
    Enabled = 2,
    Disabled = 3,
}

namespace Skyline.Ui.Heroes;

/// <summary>How a hero in the list is obtained.</summary>
public enum CharacterSelectButtonType
{
    Obtain = 0,

    /// <summary>By collecting hero parts.</summary>
    AvailableForDiscoveryForPercents = 1,

    /// <summary>As a reward of a district's progression.</summary>
    AvailableForDiscoveryInProgression = 2,
}

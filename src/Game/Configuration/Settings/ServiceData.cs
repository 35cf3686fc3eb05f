namespace Skyline.Configuration.Settings;

/// <summary>The game's web addresses. An empty one hides its button.</summary>
public sealed class ServiceData
{
    public string PrivacyUrl { get; set; } = "";

    public string SocialUrl { get; set; } = "";

    public string PhotoUrl { get; set; } = "";
}

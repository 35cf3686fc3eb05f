namespace Skyline.Content.City.Planning;

/// <summary>A part of the city with a character of its own.</summary>
public enum District
{
    Business,
    Chinatown,
}

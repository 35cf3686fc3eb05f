namespace Skyline.World.HeroSense;

/// <summary>Something that hero sense notices and can highlight.</summary>
public interface IHeroSenseObject
{
    string Id { get; }

    HeroSenseObjectType ObjectType { get; }

    /// <summary>False once it no longer counts as present.</summary>
    bool IsActive { get; set; }

    void Init(string id);

    void HighlightOn();

    void HighlightOff();
}

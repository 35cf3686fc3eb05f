namespace Skyline.Content.Audio;

/// <summary>Keys of the game's sounds.</summary>
public static class SoundName
{
    public const string Step = "Step";
    public const string Jump = "Jump";
    public const string Land = "Land";
    public const string HeavyLand = "HeavyLand";
    public const string Whoosh = "Whoosh";
    public const string Swish = "Swish";
    public const string LightStrike = "LightStrike";
    public const string HeavyStrike = "HeavyStrike";
    public const string StrandShot = "StrandShot";
    public const string StrandHold = "StrandHold";
    public const string BodyFall = "BodyFall";
    public const string HeroDown = "HeroDown";
    public const string HeroChange = "HeroChange";
    public const string Heal = "Heal";
    public const string Splinter = "Splinter";
    public const string Hover = "Hover";
    public const string Press = "Press";
    public const string Back = "Back";
}

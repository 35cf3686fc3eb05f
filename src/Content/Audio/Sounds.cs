namespace Skyline.Content.Audio;

/// <summary>The sounds that many features share. A feature keeps its own in a bank in its folder.</summary>
[SoundBank]
public static class Sounds
{
    public static readonly SoundDefinition Step = new(5, MoveSounds.Step);
    public static readonly SoundDefinition Jump = new(3, MoveSounds.Jump);
    public static readonly SoundDefinition Land = new(3, MoveSounds.Land);
    public static readonly SoundDefinition HeavyLand = new(2, MoveSounds.HeavyLand);
    public static readonly SoundDefinition Whoosh = new(3, MoveSounds.Whoosh);
    public static readonly SoundDefinition Swish = new(4, FightSounds.Swish);
    public static readonly SoundDefinition LightStrike = new(4, FightSounds.LightStrike);
    public static readonly SoundDefinition HeavyStrike = new(4, FightSounds.HeavyStrike);
    public static readonly SoundDefinition FinalBlow = new(2, EventSounds.FinalBlow);
    public static readonly SoundDefinition StrandShot = new(3, FightSounds.WebShot);
    public static readonly SoundDefinition StrandHold = new(3, FightSounds.WebAttach);
    public static readonly SoundDefinition BodyFall = new(3, EventSounds.BodyFall);
    public static readonly SoundDefinition HeroDown = new(1, _ => EventSounds.HeroDown());
    public static readonly SoundDefinition HeroChange = new(1, _ => EventSounds.HeroChange());
    public static readonly SoundDefinition Heal = new(1, _ => EventSounds.Heal());
    public static readonly SoundDefinition Splinter = new(3, EventSounds.Splinter);
    public static readonly SoundDefinition Hover = new(1, _ => UiSounds.Hover()) { IsSpatial = false };
    public static readonly SoundDefinition Press = new(1, _ => UiSounds.Press()) { IsSpatial = false };
    public static readonly SoundDefinition ClockTick = new(1, _ => UiSounds.ClockTick()) { IsSpatial = false };
}

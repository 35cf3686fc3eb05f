using Skyline.Engine.Sound.Synthesis;

namespace Skyline.Content.Sounds;

/// <summary>Marimba-like button sounds.</summary>
internal static class WindowSounds
{
    public static Tape Hover() => Bar(1175f, 0.07f).Finished(0.2f);

    public static Tape Press() => (Bar(587f, 0.16f) + Bar(880f, 0.22f).After(0.045f)).Finished(0.3f);

    public static Tape Back() => (Bar(659f, 0.14f) + Bar(440f, 0.22f).After(0.05f)).Finished(0.28f);

    private static Tape Bar(float pitch, float fade) =>
        Tape.Bell(fade, pitch, 4f, Control.Hit(0.001f, fade * 0.3f) * 1.1f).Shaped(Control.Hit(0.003f, fade));
}

namespace Skyline.Engine.Ui.Typography;

/// <summary>The fonts that come with the engine, from regular to black. They never change, so all games of a process share them.</summary>
public static class Fonts
{
    private static readonly Lazy<Dictionary<string, Lazy<FontFile>>> Files = new(InterFonts.Load);
    private static readonly Lazy<Font> LazyBold = new(() => new Font("Bold", Files.Value["Bold"].Value));
    private static readonly Lazy<Font> LazySemiBold = new(() => new Font("SemiBold", Files.Value["SemiBold"].Value) { Bold = Bold });
    private static readonly Lazy<Font> LazyMedium = new(() => new Font("Medium", Files.Value["Medium"].Value) { Bold = Bold });
    private static readonly Lazy<Font> LazyRegular = new(() => new Font("Regular", Files.Value["Regular"].Value) { Bold = Bold });
    private static readonly Lazy<Font> LazyBlack = new(() => new Font("Black", Files.Value["Bold"].Value) { Boldness = 0.026f });

    public static Font Regular => LazyRegular.Value;

    public static Font Medium => LazyMedium.Value;

    public static Font SemiBold => LazySemiBold.Value;

    public static Font Bold => LazyBold.Value;

    public static Font Black => LazyBlack.Value;
}

using System.CommandLine.Parsing;
using System.Globalization;
using Skyline.Engine.Input;

/// <summary>Parses the command line's compound values, and reports what is wrong with them.</summary>
internal static class OptionParsers
{
    public static int Positive(ArgumentResult result) => Positive(result, result.Tokens[0].Value);

    public static (int Width, int Height) Size(ArgumentResult result) => result.Tokens[0].Value.Split('x') is [var width, var height]
        ? (Positive(result, width), Positive(result, height))
        : Fail<(int, int)>(result, $"'{result.Tokens[0].Value}' is no size such as 1280x720.");

    /// <summary>A file or a folder.</summary>
    public static string Name(ArgumentResult result) => Name(result, result.Tokens[0].Value);

    /// <summary>A screenshot without a frame number has the frame 0.</summary>
    public static (int Frame, string File)[] Screenshots(ArgumentResult result) =>
    [
        .. result.Tokens.Select(token => token.Value.Split(':', 2) is [var frame, var file] && frame.All(char.IsAsciiDigit)
            ? (Positive(result, frame), Name(result, file))
            : (0, Name(result, token.Value))),
    ];

    public static (Viewpoint View, string? File)[] Tour(ArgumentResult result) =>
    [
        .. result.Tokens.Select(token => token.Value.Split(':', 2)).Select(parts => (
            Viewpoint.Read(parts[0]) ?? Fail<Viewpoint>(result, $"'{parts[0]}' is no viewpoint such as 0,20,-50,90,-10."),
            parts.Length > 1 ? Name(result, parts[1]) : null)),
    ];

    public static InputScript? Script(ArgumentResult result)
    {
        try
        {
            return Name(result) is { } file ? new InputScript(File.ReadAllText(file)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            return Fail<InputScript?>(result, error.Message);
        }
    }

    private static string Name(ArgumentResult result, string text) =>
        text.Length > 0 ? text : Fail<string>(result, $"The name after {((OptionResult)result.Parent!).Option.Name} is empty.");

    private static int Positive(ArgumentResult result, string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number
            : Fail<int>(result, $"'{text}' is no number above 0.");

    private static T Fail<T>(ArgumentResult result, string message)
    {
        result.AddError(message);
        return default!;
    }
}

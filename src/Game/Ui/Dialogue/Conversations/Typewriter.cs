namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>Makes the rich text of a line that is being typed. Letters still to come are laid out invisibly, so no word jumps.</summary>
public static class Typewriter
{
    private const int MinimumWidth = 34;
    private const string Invisible = "<alpha=#00>";
    private const string Visible = "<alpha=#FF>";

    public static string Reveal(string line, int count)
    {
        var spacer = line.Length > MinimumWidth ? "" : $"{Invisible}{new string('1', (MinimumWidth - line.Length) / 2)}{Visible}";
        return $"{spacer}{(count >= line.Length ? line : line.Insert(count, Invisible))}{spacer}";
    }
}
